-- The database writes a number like 1e131071 out in full: two hundred of them in a saved text held it for half a second, and
-- took memory that the embedded one never gives back. A server and a reign have no such exponent.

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
    if fiche !~ '\d[eE][+-]?\d{3}' then
      numero := substring(fiche::jsonb ->> 'serveur' from '^[1-9][0-9]{0,3}$');
      son_regne := substring(fiche::jsonb ->> 'regne' from '^[1-4]$');
    end if;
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
