-- Places of the island.
return {
  Island1_1 = { en = "The Beach Below the Jail", zh = "牢門口的沙灘", zh_CN = "监狱底下的海滩" },
}
