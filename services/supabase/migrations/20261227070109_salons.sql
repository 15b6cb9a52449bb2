-- Whoever has set an alliance's channel receives its plans: it ends with their place.

alter table site.alliances
  -- Null for a channel from before this was noted, which goes on. No reference: a deleted account's would become one
  -- of these
  add webhook_par uuid;

-- Who speaks for an alliance's channel: its team, or before there is one its people, and the server's ambassador.
create function site.peut_brancher(compte uuid, numero int) returns boolean
language sql stable set search_path = ''
as $$
  select exists (
    select from site.tenants where alliance = numero and user_id = compte and present
  ) and not exists (
    select from site.dirigeants where alliance = numero having not bool_or(user_id = compte)
  ) or exists (
    select from site.alliances a join site.ambassadeurs using (serveur) join site.joueurs using (user_id, serveur)
    where a.id = numero and user_id = compte
  )
$$;
