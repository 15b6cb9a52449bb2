-- By plan, what each member had answered when the day was validated: neither a late answer nor the plan's next battle
-- changes that.
alter table site.journees add reponses jsonb not null default '{}';

-- Until now a plan took the answers of a validated day along to its next battle. Those given before the validation are
-- that day's all the same.
update site.journees j set reponses = jsonb_build_object(plan, coalesce((
  select jsonb_object_agg(membre, statut order by p.at)
  from site.presences p join site.publications u using (alliance, plan)
  where alliance = j.alliance and plan = j.plan and membre is not null and (u.jour = j.jour or p.at <= valide_at)
), '{}')) where valide_at is not null and plan is not null;

-- What the bot is asking now. A plan that has left a validated day asks nothing until it is published again.
create view site.annonces as
  select alliance, plan, jour from site.publications u where not exists (
    select from site.journees j join site.plans p on p.id = u.plan
    where j.alliance = u.alliance and j.jour = u.jour and valide_at is not null
      and (at at time zone 'UTC' - interval '14 hours')::date is distinct from u.jour
  );

-- The battles that the bot has announced, with their answers. `quittee`: the plan has been published for another since.
create view site.batailles as
  select alliance, plan, jour, at, false as quittee, coalesce((
    select jsonb_object_agg(membre, statut order by p.at) from site.presences p
    where p.alliance = u.alliance and p.plan = u.plan and membre is not null
  ), '{}') as reponses
  from site.publications u
  union all
  select alliance, r.plan, jour, jour + interval '14 hours', true, r.reponses
  from site.journees j, jsonb_each(j.reponses) r (plan, reponses)
  where r.reponses <> '{}'
    and not exists (select from site.publications where alliance = j.alliance and plan = r.plan and jour = j.jour);
