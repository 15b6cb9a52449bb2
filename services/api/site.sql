-- What the web service keeps for itself. No client reaches this schema; the endpoints under /api/ do.
-- Runs at every start, over what an earlier version has made.

create schema if not exists site;

create table if not exists site.comptes (
  user_id uuid primary key references auth.users on delete cascade,
  annonces boolean not null default true,
  discord text unique
);
