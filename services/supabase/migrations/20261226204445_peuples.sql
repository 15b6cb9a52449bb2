-- An alliance belongs to the people that it has accepted, wherever their accounts play by now.

alter table site.adhesions
  -- When its player was last known to be on the server: read once they are away
  add vu timestamptz not null default now();

alter table site.alliances
  -- It has accepted somebody. Until then `fondateur` is whoever registered its tag; later, whoever left it last
  add peuplee boolean not null default false,
  -- Other people have its tag now, under an id of their own
  add cedee boolean not null default false;

-- Of those without a member today, the ones that had people are told by what only these could make
update site.alliances a set peuplee = true
where exists (select from site.adhesions where alliance = a.id and ok)
  or exists (select from site.membres where alliance = a.id)
  or exists (select from site.publications where alliance = a.id)
  or exists (select from site.plans where alliance = a.id);
update site.alliances a set fondateur = null
where exists (select from site.adhesions where alliance = a.id and ok);

drop index site.alliances_serveur_upper_idx;
create unique index on site.alliances (serveur, upper(tag)) where not cedee;

create function site.noter_depart() returns trigger
language plpgsql set search_path = ''
as $$
begin
  if tg_op = 'DELETE' or new.serveur <> old.serveur then
    update site.adhesions set vu = now() where user_id = old.user_id and serveur = old.serveur;
  end if;
  return null;
end
$$;
revoke execute on function site.noter_depart from public;
create trigger noter_depart after update or delete on site.joueurs
  for each row execute function site.noter_depart();

drop view site.chefs, site.dirigeants;

-- Every membership, those that sleep included: whoever names another server keeps their place, but from `fin` on it no
-- longer holds the alliance against others.
create view site.places as
  select *, present or fin > now() as tient from (
    select a.*, vu + interval '30 days' as fin, j.user_id is not null as present
    from site.adhesions a left join site.joueurs j using (user_id, serveur)
  ) adhesions;

-- Whom an alliance belongs to. Before it has people, whoever registered it stands for them while on the server.
create view site.tenants as
  select alliance, user_id, present, at from site.places where ok and tient
  union all
  select a.id, user_id, true, null from site.alliances a
  join site.joueurs j on j.user_id = a.fondateur and j.serveur = a.serveur where not peuplee;

-- The leadership team, until all of it has been away for 30 days. `titre` is the place that each keeps, and `role`
-- what they may do now: nothing while they are away. The first who is there acts one rank higher for an absent leader.
create view site.dirigeants as
  select alliance, user_id, at, fin, case when rang = 1 then 'leader' else role end as titre,
    case
      when not present then null
      when rang = 1 then 'leader'
      when not premier then role
      when role = 'council' then 'coleader'
      else 'leader'
    end as role
  from (
    select alliance, user_id, e.at, fin, role, present,
      row_number() over (partition by alliance order by place, e.at, user_id) as rang,
      row_number() over (partition by alliance, present order by place, e.at, user_id) = 1 as premier,
      bool_or(tient) over (partition by alliance) as tenue
    from site.equipes e join site.places using (user_id, serveur),
      array_position(array['leader', 'coleader', 'council'], role) place
    where ok
  ) equipe where tenue;

-- Who answers an alliance's join requests: its leader and coleaders, or without a team its oldest member.
create view site.chefs as
  select alliance, user_id from site.dirigeants where role <> 'council'
  union all (
    select distinct on (alliance) alliance, user_id from site.tenants
    where present and alliance not in (select alliance from site.dirigeants) order by alliance, at
  );
