picture "/dev/null"
