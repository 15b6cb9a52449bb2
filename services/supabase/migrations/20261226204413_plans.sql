-- Where a plan was made, whatever becomes of its author; null for one that was made in no alliance.
alter table site.plans add alliance int references site.alliances on delete set null;
create index on site.plans (alliance);

-- An older plan was made in its author's alliance, or else in one that no order or team of it names: no other stayed
-- so. With the author's account gone it is anyone's that is left. The rest may be the work of a player without one.
update site.plans p set alliance = (
  select id from (
    select a.id, case
      when exists (select from site.adhesions where user_id = p.auteur and alliance = a.id and ok) then 1
      when not exists (
        select from jsonb_array_elements(p.els::jsonb || p.equipes::jsonb) porteur
        where porteur -> 'al' @> to_jsonb(a.id)
      ) then 2
      when p.auteur is null then 3
    end as indice
    from site.alliances a where a.id = any(p.alliances)
  ) as possibles where indice is not null order by indice, id limit 1
);
