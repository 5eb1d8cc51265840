-- What bosses say in the middle of a fight.
return {
  NinjaHeals = { en = "Wounded. Crossed that out.", zh = "受了傷。那行劃掉。", zh_CN = "挂彩了。这行划掉。" },
  NinjaWithoutMask = { en = "Rain on my face. So it does rain.", zh = "臉上有雨。原來真的在下。", zh_CN = "脸上潮乎乎的。敢情真下雨。" },
  NinjaWithoutRightArm = { en = "Will write with the left.", zh = "往後用左手寫。", zh_CN = "往后拿左手写。" },
  NinjaWithoutLeftArm = { en = "One sleeve less to wash.", zh = "少洗一隻袖子。", zh_CN = "这下少洗一只袖子。" },
}
