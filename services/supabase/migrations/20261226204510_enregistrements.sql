-- What became of a plan's last saves, under the marks that the app gives them: an answer can get lost, and a
-- save can come long after the one that followed it.
create table site.enregistrements (
  plan text references site.plans on delete cascade,
  user_id uuid references auth.users on delete cascade,
  envoi text check (char_length(envoi) <= 12),
  -- The stamp of the version that it made; null when a later save of the same editor replaced it
  updated timestamptz(3),
  at timestamptz not null default now(),
  primary key (plan, user_id, envoi)
);
