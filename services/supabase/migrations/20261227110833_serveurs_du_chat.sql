-- Each look at a chat server read the channels, roles and users of all others, and removing one did so again.
create index on chat.salons (serveur);
create index on chat.roles (serveur);
create index on chat.usagers (serveur);
