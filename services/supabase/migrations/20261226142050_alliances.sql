-- What an alliance's leaders keep: their team, the members' sheets, the attendance, and the link to a chat server.

alter table site.alliances
  add langue text not null default 'en',
  add saison_debut date,
  add kpi_charges text[] not null default '{}',
  add pseudo_emoji boolean not null default false;

-- A place in the leadership team ends with the membership.
create table site.equipes (
  user_id uuid,
  serveur int,
  role text not null check (role in ('leader', 'coleader', 'council')),
  at timestamptz not null default now(),
  primary key (user_id, serveur),
  foreign key (user_id, serveur) references site.adhesions on delete cascade
);

-- The team as it stands. While its leader is gone the next in rank leads, so that no stranger takes it over.
create view site.dirigeants as
  select alliance, user_id, serveur, e.at,
    case when row_number() over (
      partition by alliance order by array_position(array['leader', 'coleader', 'council'], role), e.at, user_id
    ) = 1 then 'leader' else role end as role
  from site.equipes e join site.adherents using (user_id, serveur) where ok;

-- Once an alliance has a team, its leader and coleaders answer the join requests.
create or replace view site.chefs as
  select alliance, user_id from site.dirigeants where role <> 'council'
  union all (
    select distinct on (alliance) alliance, user_id from (
      select a.id as alliance, j.user_id, '-infinity'::timestamptz as at
      from site.alliances a join site.joueurs j on j.user_id = a.fondateur and j.serveur = a.serveur
      union all
      select alliance, user_id, at from site.adherents where ok
    ) candidats where alliance not in (select alliance from site.dirigeants) order by alliance, at
  );

create table site.membres (
  id int generated always as identity primary key,
  alliance int not null references site.alliances on delete cascade,
  pseudo text not null check (char_length(pseudo) between 1 and 24),
  rang text not null default 'member' check (rang in ('leader', 'coleader', 'council', 'member')),
  statut text not null default 'actif' check (statut in ('actif', 'pause', 'parti')),
  groupe text check (char_length(groupe) <= 30),
  langue text,
  heures text check (heures ~ '^([01]?[0-9]|2[0-3])-([01]?[0-9]|2[0-3])$'),
  bastion_x int check (bastion_x >= 0),
  bastion_y int check (bastion_y >= 0),
  puissance bigint check (puissance between 0 and 9007199254740991),
  note text check (char_length(note) <= 300),
  pointeur boolean not null default false,
  grade text,
  charges text[] not null default '{}',
  specialites text[] not null default '{}',
  -- The chat user, and whether they have asked for no more private messages
  usager text,
  sans_prives boolean not null default false,
  arrive_le timestamptz not null default now(),
  unique (alliance, usager)
);
create index on site.membres (alliance);

create table site.pointages (
  membre int references site.membres on delete cascade,
  jour date,
  teleporte boolean,
  participation int check (participation in (0, 25, 50, 75, 100)),
  absence text check (absence in ('absent', 'excuse')),
  par text not null,
  primary key (membre, jour)
);

create table site.journees (
  alliance int references site.alliances on delete cascade,
  jour date,
  -- With `choisi` and no plan the day has none; without `choisi` it has its first one
  choisi boolean not null default false,
  plan text references site.plans on delete set null,
  valide_at timestamptz,
  valide_par text,
  primary key (alliance, jour)
);

create table site.codes_bot (
  -- A copy of the tables lets nobody link a chat server
  empreinte text primary key,
  alliance int not null references site.alliances on delete cascade,
  fin timestamptz not null
);

-- Every id in this table is the chat service's.
create table site.bots (
  alliance int primary key references site.alliances on delete cascade,
  serveur text not null unique,
  salon_plans text not null,
  salon_gestion text,
  salon_kpi text,
  -- The last set-up of the bot's own channels, and those channels by key
  acces jsonb,
  salons jsonb not null default '{}',
  -- The roles made for ranks, grades, duties and specialities, by key
  roles jsonb not null default '{}',
  -- The message that lists the commands
  guide text
);

-- A plan's answers count in the figures long after the plan itself is deleted: so no reference to it.
create table site.publications (
  alliance int references site.alliances on delete cascade,
  plan text,
  -- The game day of the battle
  jour date,
  rappels int[] not null,
  at timestamptz not null default now(),
  primary key (alliance, plan)
);

create table site.presences (
  alliance int,
  plan text,
  usager text,
  membre int references site.membres on delete set null,
  -- The chat name, for whoever has no sheet
  nom text not null,
  statut text not null check (statut in ('ok', 'retard', 'non')),
  at timestamptz not null default now(),
  primary key (alliance, plan, usager),
  foreign key (alliance, plan) references site.publications on delete cascade
);
create index on site.presences (plan);
create index on site.presences (membre);

-- The page that plays the chat service. Only services/chat knows these tables.
create schema chat;
create sequence chat.ids start 100001;

create table chat.serveurs (
  id text primary key default nextval('chat.ids'),
  nom text not null check (char_length(nom) between 1 and 90),
  droits boolean not null default true,
  ordre boolean not null default true,
  pseudos boolean not null default true,
  liste boolean not null default true,
  boost boolean not null default false
);

create table chat.salons (
  id text primary key default nextval('chat.ids'),
  serveur text not null references chat.serveurs on delete cascade,
  nom text not null,
  categorie text,
  -- Ids of roles and users; null for everybody
  lecteurs text[],
  auteurs text[]
);

create table chat.roles (
  id text primary key default nextval('chat.ids'),
  serveur text not null references chat.serveurs on delete cascade,
  nom text not null,
  couleur text
);

create table chat.usagers (
  id text primary key default nextval('chat.ids'),
  serveur text not null references chat.serveurs on delete cascade,
  nom text not null check (char_length(nom) between 1 and 32),
  surnom text,
  roles text[] not null default '{}',
  proprietaire boolean not null default false,
  prives_fermes boolean not null default false
);

create table chat.messages (
  id text primary key default nextval('chat.ids'),
  salon text references chat.salons on delete cascade,
  destinataire text references chat.usagers on delete cascade,
  texte text not null,
  plan text,
  images bytea[] not null default '{}',
  at timestamptz not null default now(),
  check ((salon is null) <> (destinataire is null))
);
create index on chat.messages (salon);
create index on chat.messages (destinataire);
