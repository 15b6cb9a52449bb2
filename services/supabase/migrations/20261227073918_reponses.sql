-- An answer belongs to the game day for which it was given: a plan that is used again after a validated day has one
-- battle there and another on its new day. Without a date the day is 'infinity', which no calendar shows.
alter table site.presences
  drop constraint presences_alliance_plan_fkey,
  drop constraint presences_pkey,
  add jour date,
  -- What the answer was when its day was validated: that is what counts there from then on
  add retenu text;
update site.publications set jour = 'infinity' where jour is null;
alter table site.publications drop constraint publications_pkey, add primary key (alliance, plan, jour);
update site.presences p set jour = u.jour, retenu = case when valide_at is not null then statut end
from site.publications u left join site.journees using (alliance, jour)
where (u.alliance, u.plan) = (p.alliance, p.plan);

-- Until now a plan took its answers along to its next battle: a validated day gets back those given before that.
insert into site.publications (alliance, plan, jour, rappels, at, supprime_at)
select alliance, plan, j.jour, rappels, at, supprime_at
from site.publications u join site.journees j using (alliance, plan) where valide_at is not null and j.jour <> u.jour;
insert into site.presences (alliance, plan, jour, usager, membre, nom, statut, retenu, at)
select alliance, plan, j.jour, usager, membre, nom, statut, statut, at
from site.presences p join site.journees j using (alliance, plan) where valide_at >= at and j.jour <> p.jour;

alter table site.presences
  add primary key (alliance, plan, jour, usager),
  add foreign key (alliance, plan, jour) references site.publications on update cascade on delete cascade;

-- What the bot is asking now, for each plan. `ouverte`: the day isn't validated, so the battle may still be put off.
-- Once it is, a plan that has left that day asks nothing until it is published again.
create view site.annonces as
  select distinct on (alliance, u.plan) alliance, u.plan, jour, valide_at is null as ouverte
  from site.publications u left join site.journees using (alliance, jour)
  where valide_at is null or not exists (
    select from site.plans where id = u.plan and (at at time zone 'UTC' - interval '14 hours')::date is distinct from jour
  ) order by alliance, u.plan, ouverte desc, u.at desc;
