-- The forum lists a hundred questions, and ten an hour were allowed: one player filled it in ten hours, and whoever had ten
-- accounts at once. A player asks five questions a day.

create or replace function public.tenir_cadence() returns trigger
language plpgsql security definer set search_path = '' as $$
declare
  compte uuid := auth.uid();
  recents integer;
begin
  -- Two connections that write at once would not see each other's messages
  perform pg_advisory_xact_lock(hashtextextended('forum ' || compte, 0));
  execute format(
    'select count(*) from public.%I where author = $1 and created_at > now() - $2::interval', tg_table_name
  ) into recents using compte, coalesce(tg_argv[1], '1 hour');
  if recents > tg_argv[0]::integer then
    raise sqlstate 'PT429' using message = 'too many messages';
  end if;
  return null;
end $$;

drop trigger tenir_cadence on public.posts;
create trigger tenir_cadence after insert on public.posts
  for each statement execute function public.tenir_cadence(5, '1 day');
