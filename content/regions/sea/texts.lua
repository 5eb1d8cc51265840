-- Places on the sea.
return { ["Location/Sea"] = { en = "The Sea", zh = "海上", zh_CN = "海上" } }
