-- Whoever asks about one alliance reads that one alone: what grew with the whole site also collided with the writes of
-- all the others.

create index on site.alliances (serveur);
create index on site.alliances (fondateur);

-- Who answers an alliance's join requests: its leader and coleaders, or without a team its oldest member.
create or replace view site.chefs as
  select id as alliance, user_id from site.alliances, lateral (
    select user_id from site.dirigeants where alliance = id and role <> 'council'
    union all (
      select user_id from site.tenants
      where alliance = id and present and not exists (select from site.dirigeants where alliance = id)
      order by at limit 1
    )
  ) chefs;
