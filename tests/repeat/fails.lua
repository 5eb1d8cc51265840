-- The driver itself is on trial here: a script that expects too much must not pass.
expect(sees "a player with patience", "nobody is there")
