-- What the bot has announced, and how the members have answered. The former answers go: players of the local chat gave them.
drop view site.annonces;
create temp table anciennes as select * from site.publications where supprime_at is null;
drop table site.presences, site.publications;

-- Whether they had said that they would come. Plans and answers go on changing, so the figures read this alone.
alter table site.pointages add column promis boolean not null default false;

-- A day without a plan has '-' in its place, and one that nobody has decided has null.
update site.journees set plan = '-' where choisi and plan is null;
alter table site.journees drop column choisi;

-- A game day runs from 14:00 UTC to 14:00 UTC the next day.
create function site.jour_de_jeu(at timestamptz) returns date language sql immutable
return (at at time zone 'UTC' - interval '14 hours')::date;

-- The battles that the bot has announced. Until its hour a battle goes with its plan, to another hour or when that is
-- deleted. Then it stays, and the plan's next publication begins another: so no reference to the plan.
create table site.publications (
  id int generated always as identity primary key,
  alliance int not null references site.alliances on delete cascade,
  plan text not null,
  -- 'infinity' while the plan has no date
  heure timestamptz not null,
  -- So many minutes before the battle the bot is to remind people, which the local one never does
  rappels int[] not null,
  at timestamptz not null default now()
);
create index on site.publications (alliance);
create index on site.publications (plan);

-- Where the plan has gone on, nothing tells the hour any more: the battle gets the start of its day.
insert into site.publications (alliance, plan, heure, rappels, at)
  select a.alliance, plan, coalesce(p.at, (jour + time '14:00') at time zone 'UTC'), rappels, a.at
  from anciennes a left join site.plans p on p.id = plan and site.jour_de_jeu(p.at) = jour;
drop table anciennes;

create table site.presences (
  publication int references site.publications on delete cascade,
  usager text,
  membre int references site.membres on delete set null,
  -- The chat name, for whoever has no sheet
  nom text not null,
  statut text not null check (statut in ('ok', 'retard', 'non')),
  at timestamptz not null default now(),
  primary key (publication, usager)
);
create index on site.presences (membre);

-- The battle that each plan is on now, and the plan's day: the coming battle, else the last of that day. Whoever answers
-- under the plan's message answers for this one.
create view site.annonces as
  select distinct on (b.alliance, plan) b.id, b.alliance, plan, site.jour_de_jeu(p.at) as jour
  from site.publications b join site.plans p on p.id = plan
  where heure > now() or site.jour_de_jeu(heure) = site.jour_de_jeu(p.at)
  order by b.alliance, plan, heure desc;
