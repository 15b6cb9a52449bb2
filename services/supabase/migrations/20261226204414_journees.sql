-- Of two plans that an alliance makes for one day the older one counts
alter table site.plans add cree_at timestamptz not null default now();

-- From now on this day changes only with the alliance's own plan, or when the plan is published again
update site.publications u set jour = (p.at at time zone 'UTC' - interval '14 hours')::date
from site.plans p where p.id = u.plan and u.alliance = any(p.alliances);

alter table site.publications add supprime_at timestamptz;
update site.publications set supprime_at = at where plan not in (select id from site.plans);

-- The answers outlive the plan, and so does a day's link to them
alter table site.journees drop constraint journees_plan_fkey;

-- Validating a day pins its plan from now on: the days that are validated keep theirs
update site.journees j set choisi = true, plan = p.plan from (
  select distinct on (alliance, jour) alliance, jour, plan from (
    select alliance, jour, plan, case when supprime_at is null then 1 else 2 end as rang, at from site.publications
    union all
    select unnest(alliances), (at at time zone 'UTC' - interval '14 hours')::date, id, 3, at from site.plans
  ) as possibles order by alliance, jour, rang, at, plan
) as p where p.alliance = j.alliance and p.jour = j.jour and valide_at is not null and not choisi;
