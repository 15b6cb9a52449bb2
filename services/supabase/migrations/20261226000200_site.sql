-- What the web service keeps for itself. No client reaches this schema; the endpoints under /api/ do.
-- Databases from before the migrations have all this already: every statement can run over it.

create schema if not exists site;

create table if not exists site.comptes (
  user_id uuid primary key references auth.users on delete cascade,
  annonces boolean not null default true,
  discord text unique
);

-- The last composition of all models that each player asked for: its record as the app reads it, and what
-- the engine needs to go on with it after a restart. Texts come back as they were sent, hence json.
create table if not exists site.parcours (
  user_id uuid primary key references auth.users on delete cascade,
  parcours json not null,
  demande json not null,
  lang text not null
);
