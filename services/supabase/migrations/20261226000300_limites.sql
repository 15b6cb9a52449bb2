-- A limit on whatever a caller fills. "not valid" spares the rows that are there already.

alter table public.profiles add check (char_length(pseudo) <= 24) not valid;

-- More than a browser's whole store holds, so that no player's save is ever refused
alter table public.user_state add check (octet_length(data::text) <= 8000000) not valid;

alter table public.push_jetons
  add check (char_length(plateforme) <= 32) not valid,
  add check (char_length(langue) <= 32) not valid,
  add check (octet_length(prefs::text) <= 4096) not valid;
