return { picture = "core/death" }
