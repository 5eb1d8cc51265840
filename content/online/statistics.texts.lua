-- How others answered the story's questions: x1 is their share, x2 their number, x3 what they did. Q1A2 is the second
-- answer to the first question.
return {
  Stat = { en = "x3 So did x1% (x2).", zh = "x3有 x1% 的人也一樣（x2 人）。", zh_CN = "x3跟你一样的有 x1%（x2 人）。" },

  NotConnected = { en = "Not connected", zh = "沒有連線", zh_CN = "未连接" },

  Q1A1 = { en = "You let the sellsword out.", zh = "你放了傭兵。", zh_CN = "你把佣兵放了。" },
  Q1A2 = { en = "You left the sellsword where he was.", zh = "你讓傭兵留在牢裡。", zh_CN = "佣兵还在牢里坐着。" },

  Q2A1 = { en = "You told the Saint who you were looking for.", zh = "你對聖者說了你在找誰。", zh_CN = "你告诉圣者你在找谁。" },
  Q2A2 = { en = "You told the Saint you had lost yourself.", zh = "你對聖者說，丟的是你自己。", zh_CN = "你告诉圣者，丢的是你自己。" },
  Q2A3 = { en = "You told the Saint you had nobody.", zh = "你對聖者說，你誰也沒有。", zh_CN = "你告诉圣者，你谁都没有。" },

  Q3A1 = { en = "You sold the stone.", zh = "你把石頭賣了。", zh_CN = "石头让你卖了。" },
  Q3A2 = { en = "You kept the stone.", zh = "石頭你留著。", zh_CN = "石头你自己留下了。" },

  Q4A1 = { en = "You stood by.", zh = "你在旁邊看著。", zh_CN = "你站在一边看。" },
  Q4A2 = { en = "You held Vasco back.", zh = "你拉住了瓦斯科。", zh_CN = "你把瓦斯科拦住了。" },

  Q5A1 = { en = "You gave Oni to Vasco.", zh = "你把鬼王丸交給了瓦斯科。", zh_CN = "你把鬼王丸交了出去。" },
  Q5A2 = { en = "You let Oni stay in the church.", zh = "你讓鬼王丸留在教堂。", zh_CN = "鬼王丸留在了教堂里。" },

  Q6A1 = { en = "You took the power.", zh = "你收下了力量。", zh_CN = "送上门的力量，你要了。" },
  Q6A2 = { en = "You said no, thank you.", zh = "你說不用，謝謝。", zh_CN = "你说：不了，谢谢。" },

  Q7A1 = { en = "You let him out ten thousand years late.", zh = "晚了一萬年，你還是放了他。", zh_CN = "迟了一万年，你总算放了他。" },
  Q7A2 = { en = "You left him behind twice.", zh = "你丟下他兩次。", zh_CN = "你扔下他，两回。" },

  Q8A1 = { en = "You pushed the Saint.", zh = "你推了聖者一把。", zh_CN = "你推了圣者一把。" },
  Q8A2 = { en = "You let the Saint finish his sentence.", zh = "你讓聖者把話說完。", zh_CN = "你听圣者把话讲完了。" },

  Q9A1 = { en = "You told Rosebeth he was sorry.", zh = "你告訴蘿絲貝絲，他很抱歉。", zh_CN = "你跟萝丝贝丝说，他很后悔。" },
  Q9A2 = { en = "You warned Rosebeth.", zh = "你提醒了蘿絲貝絲。", zh_CN = "你给萝丝贝丝提了个醒。" },

  Q10A1 = { en = "You took Joe along.", zh = "你帶上了小喬。", zh_CN = "你把小乔带上了。" },
  Q10A2 = { en = "You sent Joe home.", zh = "你叫小喬回家。", zh_CN = "你打发小乔回家了。" },

  Q11A1 = { en = "You took the heart by force.", zh = "你硬搶了那顆心。", zh_CN = "那颗心是你抢来的。" },
  Q11A2 = { en = "You let three ghosts go shopping.", zh = "你讓三個鬼去逛街。", zh_CN = "你放三个鬼去逛了街。" },

  Q12A1 = { en = "You cut down the tree man.", zh = "你砍了樹人。", zh_CN = "你把树人砍了。" },
  Q12A2 = { en = "You said good evening to a tree.", zh = "你對一棵樹說晚安。", zh_CN = "你对一棵树说：晚上好。" },

  Q13A1 = { en = "You said it was you.", zh = "你說，那個人就是你。", zh_CN = "你说：那人就是我。" },
  Q13A2 = { en = "You said he was dead.", zh = "你說，他死了。", zh_CN = "你说：他死了。" },
  Q13A3 = { en = "You said you had forgotten.", zh = "你說，你忘了。", zh_CN = "你说：我忘了。" },

  Q14A1 = { en = "You trusted the coachman.", zh = "你相信了車夫。", zh_CN = "车夫的话，你信了。" },
  Q14A2 = { en = "You sat behind the coachman, with the sword out.", zh = "你拔著刀坐在車夫背後。", zh_CN = "你提着刀，坐在车夫背后。" },

  Q15A1 = { en = "You congratulated a skull.", zh = "你恭喜了一顆骷髏頭。", zh_CN = "你向一颗骷髅头道了喜。" },
  Q15A2 = { en = "You looked between his teeth.", zh = "你看了他的牙縫。", zh_CN = "你看了看他的牙缝。" },

  Q16A1 = { en = "You named the lion.", zh = "你指認了獅子。", zh_CN = "你说是狮子。" },
  Q16A2 = { en = "You named the crocodile.", zh = "你指認了鱷魚。", zh_CN = "你说是鳄鱼。" },
  Q16A3 = { en = "You named the hyena.", zh = "你指認了鬣狗。", zh_CN = "你说是鬣狗。" },

  Q17A1 = { en = "You opened the gate.", zh = "你開了門。", zh_CN = "门让你打开了。" },
  Q17A2 = { en = "You left the gate shut.", zh = "門你沒開。", zh_CN = "那扇门你没动。" },

  Q18A1 = { en = "You gave Aelred the bottle.", zh = "你把瓶子給了艾爾雷德。", zh_CN = "瓶子给了艾尔雷德。" },
  Q18A2 = { en = "You kept the bottle.", zh = "瓶子你留著。", zh_CN = "瓶子你自己收着。" },
  Q18A3 = { en = "You emptied Aelred's chair.", zh = "你讓艾爾雷德的椅子空了出來。", zh_CN = "艾尔雷德的椅子，你给腾空了。" },

  Q19A1 = { en = "You let Igor drink.", zh = "你讓伊戈爾喝了。", zh_CN = "你让伊戈尔喝了。" },
  Q19A2 = { en = "You let Igor go thirsty.", zh = "你讓伊戈爾渴著走。", zh_CN = "伊戈尔一口也没喝上。" },
  Q19A3 = { en = "You fought Igor for it.", zh = "你為此跟伊戈爾打了一架。", zh_CN = "你为它跟伊戈尔打了一场。" },

  Q20A1 = { en = "You gave the fisherman the last spoon.", zh = "最後一匙你給了漁夫。", zh_CN = "最后一勺，你喂了渔夫。" },
  Q20A2 = { en = "You left the fisherman to his fishing.", zh = "漁夫釣他的魚，你沒有打擾。", zh_CN = "你让渔夫接着钓他的鱼。" },

  Q21A1 = { en = "You brought Meelia.", zh = "你帶了米莉亞去。", zh_CN = "你把米莉亚带去了。" },
  Q21A2 = { en = "You came alone.", zh = "你一個人去。", zh_CN = "你是一个人去的。" },

  Q22A1 = { en = "You lit the green fire.", zh = "你點了綠火。", zh_CN = "绿火是你点的。" },
  Q22A2 = { en = "You left the dead alone.", zh = "你沒有打擾死者。", zh_CN = "死人，你没去惊动。" },

  Q23A1 = { en = "You sat with Guganza.", zh = "你陪古甘薩坐著。", zh_CN = "你陪古甘萨坐了一会儿。" },
  Q23A2 = { en = "You rowed out alone.", zh = "你獨自划船出海。", zh_CN = "你一个人划了出去。" },

  Q24A1 = { en = "You shared with Joe.", zh = "你跟小喬平分。", zh_CN = "你跟小乔对半分了。" },
  Q24A2 = { en = "It was your sword. You took it all.", zh = "刀是你的，錢也是。", zh_CN = "刀是你的，钱就都归你。" },

  Q25A1 = { en = "You gave the hair tonic to the man.", zh = "生髮水你給了石人。", zh_CN = "生发水给了石头人。" },
  Q25A2 = { en = "You gave the hair tonic to the dog.", zh = "生髮水你給了石狗。", zh_CN = "生发水给了石头狗。" },

  Q26A1 = { en = "You stepped on a caterpillar.", zh = "你踩了一隻小毛蟲。", zh_CN = "你踩了一条小毛虫。" },

  Q27A1 = { en = "You said Tuesday.", zh = "你說了星期二。", zh_CN = "你说：星期二。" },
  Q27A2 = { en = "You kept Tuesday to yourself.", zh = "星期二，你沒說出口。", zh_CN = "星期二，你没讲。" },

  Q28A1 = { en = "You told Yanny whose walk she has.", zh = "你告訴燕妮，她走路像誰。", zh_CN = "你告诉燕妮，她走路像谁。" },
  Q28A2 = { en = "You told Yanny somebody likes churches.", zh = "你對燕妮說，有人喜歡教堂。", zh_CN = "你跟燕妮说，有人爱逛教堂。" },

  Q29A1 = { en = "You wanted to give the money back.", zh = "你主張還錢。", zh_CN = "你说该退钱。" },
  Q29A2 = { en = "You wanted to sell him a door.", zh = "你主張再賣他一扇門。", zh_CN = "你说再卖他一扇门。" },
  Q29A3 = { en = "You wanted to know what the key opens.", zh = "你想知道鑰匙開什麼。", zh_CN = "你想知道那钥匙开什么。" },

  Q30A1 = { en = "You ordered wind.", zh = "你叫人求風。", zh_CN = "你让人改求风。" },
  Q30A2 = { en = "You ordered nothing, for once.", zh = "你叫人什麼也別求。", zh_CN = "你让人什么都别求。" },
  Q30A3 = { en = "You ordered beans for everybody.", zh = "你叫人分豆子。", zh_CN = "你让他给大伙分豆子。" },

  Q31A1 = { en = "You said: tell somebody.", zh = "你說：去告訴別人。", zh_CN = "你说：找个人讲讲。" },
  Q31A2 = { en = "You said: bring him soup.", zh = "你說：給他端碗湯。", zh_CN = "你说：给他端碗汤去。" },
  Q31A3 = { en = "You said: say nothing.", zh = "你說：什麼也別說。", zh_CN = "你说：接着别吭声。" },

  Q32A1 = { en = "You said heads.", zh = "你猜正面。", zh_CN = "你猜的正面。" },
  Q32A2 = { en = "You said tails.", zh = "你猜反面。", zh_CN = "你猜的反面。" },

  Q33A1 = { en = "You lied about a straw.", zh = "你為一根稻草撒了謊。", zh_CN = "你为一根稻草撒了谎。" },
  Q33A2 = { en = "You told the truth about a straw.", zh = "為了一根稻草，你說了實話。", zh_CN = "为一根稻草，你讲了实话。" },

  Q34A1 = { en = "You covered two dogs.", zh = "你替兩隻狗蓋了毯子。", zh_CN = "你给两条狗盖上了毯子。" },
  Q34A2 = { en = "You kept the blanket.", zh = "毯子你留著。", zh_CN = "毯子你自己留了。" },

  Q35A1 = { en = "You said good evening to an eye.", zh = "你對一隻眼睛說晚安。", zh_CN = "你跟一只眼睛说了晚上好。" },
  Q35A2 = { en = "You reached for the sword first.", zh = "你先伸手拿刀。", zh_CN = "你先去摸刀。" },

  Q36A1 = { en = "You let Vasco row.", zh = "你讓瓦斯科划船。", zh_CN = "你让瓦斯科划船。" },
  Q36A2 = { en = "You took the oars.", zh = "槳在你手上。", zh_CN = "桨，你接过来了。" },

  Q37A1 = { en = "You said: to find somebody.", zh = "你說：為了找一個人。", zh_CN = "你说：为了找个人。" },
  Q37A2 = { en = "You said: breakfast.", zh = "你說：為了早餐。", zh_CN = "你说：为了早饭。" },
  Q37A3 = { en = "You said: nothing.", zh = "你說：不為什麼。", zh_CN = "你说：不图什么。" },

  Q38A1 = { en = "You thought Vasco ought to know.", zh = "你覺得瓦斯科該知道。", zh_CN = "你觉得瓦斯科该知道。" },
  Q38A2 = { en = "You said: what letter?", zh = "你說：什麼信？", zh_CN = "你说：什么信？" },

  Q39A1 = { en = "You stepped in front of Vasco.", zh = "你擋在瓦斯科前面。", zh_CN = "你挡在了瓦斯科前面。" },
  Q39A2 = { en = "You told Vasco to turn round.", zh = "你叫瓦斯科回頭看。", zh_CN = "你叫瓦斯科回头看。" },

  Q40A1 = { en = "You tasted the soup.", zh = "你喝了那鍋湯。", zh_CN = "那锅汤，你先尝了。" },
  Q40A2 = { en = "You let the cook go first.", zh = "你讓廚師先喝。", zh_CN = "你让掌勺的先喝。" },

  Q41A1 = { en = "You took the cow with the eyelashes.", zh = "你選了睫毛很長的那頭牛。", zh_CN = "你挑了睫毛长的那头牛。" },
  Q41A2 = { en = "You took the calf.", zh = "你選了小牛。", zh_CN = "你挑了小牛。" },
  Q41A3 = { en = "You asked for one that was dead already.", zh = "你問有沒有已經死了的。", zh_CN = "你问有没有现成的死牛。" },

  Q42A1 = { en = "You buried Christie.", zh = "你埋了克莉絲蒂。", zh_CN = "你把克莉丝蒂埋了。" },
  Q42A2 = { en = "You left the spade where it was.", zh = "鏟子你沒去動。", zh_CN = "那把铲子，你没碰。" },

  Q43A1 = { en = "You promised to bring Vasco back.", zh = "你答應把瓦斯科帶回來。", zh_CN = "你答应把瓦斯科带回来。" },
  Q43A2 = { en = "You thought Vasco might be right.", zh = "你說，也許瓦斯科是對的。", zh_CN = "你说，瓦斯科没准是对的。" },

  Q44A1 = { en = "You gave a happy boy a coin.", zh = "你給了一個快樂的男孩一枚硬幣。", zh_CN = "你给了一个快活的孩子一枚硬币。" },
  Q44A2 = { en = "You told Joe to keep his shoes.", zh = "你叫小喬把鞋穿好。", zh_CN = "你让小乔把鞋穿好。" },

  Q45A1 = { en = "You went through on three.", zh = "數到三，你就過去了。", zh_CN = "数到三，你就过去了。" },
  Q45A2 = { en = "You waited for four.", zh = "你等到了四。", zh_CN = "你等到了四。" },

  Q46A1 = { en = "You held on to the rope.", zh = "你沒放開繩子。", zh_CN = "你没放开绳子。" },
  Q46A2 = { en = "You let go.", zh = "你放開了。", zh_CN = "你放开了。" },

  Q47A1 = { en = "You told her it was him.", zh = "你告訴她，來的是他。", zh_CN = "你告诉她，来的就是他。" },
  Q47A2 = { en = "You told her he was on his way.", zh = "你告訴她，他在路上了。", zh_CN = "你告诉她，他在路上了。" },
  Q47A3 = { en = "You told her the truth.", zh = "你對她說了實話。", zh_CN = "你跟她说了实话。" },

  Q48A1 = { en = "You held on to a name.", zh = "你抓住了一個名字。", zh_CN = "你抓住了一个名字。" },
  Q48A2 = { en = "You held on to a laugh.", zh = "你抓住了一個笑聲。", zh_CN = "你抓住了一声笑。" },
  Q48A3 = { en = "You held on to the way home.", zh = "你抓住了回家的路。", zh_CN = "你抓住了回家的路。" },

  Q49A1 = { en = "You paid with a coin.", zh = "你用硬幣付帳。", zh_CN = "你付的是硬币。" },
  Q49A2 = { en = "You paid with a birthday.", zh = "你用一個生日付帳。", zh_CN = "你付的是一个生日。" },

  Q50A1 = { en = "You ate your coachman.", zh = "你把車夫吃了。", zh_CN = "你把车夫吃了。" },
  Q50A2 = { en = "You dropped your coachman under the table.", zh = "你讓車夫掉到桌子底下。", zh_CN = "你让车夫掉到了桌子底下。" },

  Q51A1 = { en = "You read a skull his letter.", zh = "你把信念給骷髏頭聽。", zh_CN = "你给骷髅头念了信。" },
  Q51A2 = { en = "You told a skull he had retired.", zh = "你跟骷髏頭說，他退休了。", zh_CN = "你跟骷髅头说，他退休了。" },

  Q52A1 = { en = "You sent the coachman to bed.", zh = "你叫車夫去睡覺。", zh_CN = "你打发车夫去睡觉。" },
  Q52A2 = { en = "You sent the coachman to the sea.", zh = "你叫車夫去看海。", zh_CN = "你打发车夫去看海。" },
  Q52A3 = { en = "You sent the coachman out to dinner.", zh = "你叫車夫請人吃飯。", zh_CN = "你打发车夫请人吃饭。" },

  Q53A1 = { en = "You said: wait.", zh = "你說：等一下。", zh_CN = "你说：等等。" },
  Q53A2 = { en = "You said nothing.", zh = "你什麼也沒說。", zh_CN = "你一句话没说。" },

  Q54A1 = { en = "You let the two of them go.", zh = "你讓她們兩個走。", zh_CN = "你让她们俩走。" },
  Q54A2 = { en = "You only came for the boat trip.", zh = "你只是來坐船的。", zh_CN = "你只是来坐船的。" },

  Q55A1 = { en = "You lit her.", zh = "你點著了她。", zh_CN = "你把她点着了。" },
  Q55A2 = { en = "You closed her eyes.", zh = "你替她闔上眼睛。", zh_CN = "你替她合上了眼。" },
}
