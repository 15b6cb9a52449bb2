-- A player asks ten questions and gives sixty answers within an hour. Nobody who writes by hand comes near it.

-- It runs after the statement: a message that is sent again has been refused as such by then, and rows that come
-- together count as many.
create function public.tenir_cadence() returns trigger
language plpgsql security definer set search_path = '' as $$
declare
  compte uuid := auth.uid();
  recents integer;
begin
  -- Two connections that write at once would not see each other's messages
  perform pg_advisory_xact_lock(hashtextextended('forum ' || compte, 0));
  execute format(
    'select count(*) from public.%I where author = $1 and created_at > now() - interval ''1 hour''', tg_table_name
  ) into recents using compte;
  if recents > tg_argv[0]::integer then
    raise sqlstate 'PT429' using message = 'too many messages within an hour';
  end if;
  return null;
end $$;
revoke execute on function public.tenir_cadence() from public, anon, authenticated;

create trigger tenir_cadence after insert on public.posts
  for each statement execute function public.tenir_cadence(10);
create trigger tenir_cadence after insert on public.answers
  for each statement execute function public.tenir_cadence(60);
