-- A server's reign is the one that its ambassador records while they play there, else that of most of its players.

create or replace function site.noter_joueur(compte uuid, fiche text) returns void
language plpgsql set search_path = ''
as $$
declare
  numero int;
  son_regne int;
begin
  begin
    -- A text that nests some thousand levels deep ends the embedded database; a record is far shorter
    fiche := left(fiche, 2000);
    numero := substring(fiche::jsonb ->> 'serveur' from '^[1-9][0-9]{0,3}$');
    son_regne := substring(fiche::jsonb ->> 'regne' from '^[1-4]$');
  exception when others then
    -- A record that can't be read names no server, and never fails the player's save
    numero := null;
  end;
  if numero is null then
    delete from site.joueurs where user_id = compte;
    return;
  end if;
  insert into site.joueurs values (compte, numero, son_regne)
  on conflict (user_id) do update set serveur = excluded.serveur, regne = excluded.regne;
end
$$;

-- `regne` of an ambassador's row only tells whose map `maj` dates, and the reign of a server without players.
create or replace view site.serveurs as
  select serveur, ambassadeur, case when carte = regne then maj end as maj, regne from (
    select serveur, a.user_id as ambassadeur, a.maj, a.regne as carte, coalesce(
      (select regne from site.joueurs where user_id = a.user_id and joueurs.serveur = a.serveur), j.regne, a.regne
    ) as regne
    from (
      select serveur from site.joueurs union select serveur from site.ambassadeurs
      union select serveur from site.alliances union select serveur from site.plans
    ) connus
    left join site.ambassadeurs a using (serveur)
    left join (
      -- Of two reigns with as many players the later one: the others haven't caught up yet
      select serveur, mode() within group (order by regne desc) as regne from site.joueurs group by serveur
    ) j using (serveur)
  ) etat;
