-- Anybody can make tokens up, so only the newest stay: 20 of an account, and 50,000 of all guests together.
-- A phone that was pushed out comes back at the app's next start, which registers it again.

create index push_jetons_recents on public.push_jetons (user_id, updated_at desc);

create or replace function public.push_enregistrer(p_token text, p_plateforme text, p_langue text, p_prefs jsonb)
returns void
language plpgsql security definer set search_path = ''
as $$
declare
  compte uuid := auth.uid();
begin
  insert into public.push_jetons (jeton, user_id, plateforme, langue, prefs)
  values (p_token, compte, p_plateforme, p_langue, p_prefs)
  on conflict (jeton) do update set
    user_id = excluded.user_id,
    plateforme = excluded.plateforme,
    langue = excluded.langue,
    prefs = excluded.prefs,
    updated_at = now();

  -- Two statements, since "is not distinct from" uses no index
  if compte is null then
    delete from public.push_jetons where jeton in (
      select jeton from public.push_jetons where user_id is null
      order by user_id, updated_at desc offset 50000
    );
  else
    delete from public.push_jetons where jeton in (
      select jeton from public.push_jetons where user_id = compte
      order by updated_at desc offset 20
    );
  end if;
end
$$;
