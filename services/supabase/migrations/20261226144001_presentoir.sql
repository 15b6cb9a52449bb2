-- The last showcase that the engine finished for a player, who finds it on any device. Only the services write it.
create table public.presentoir_resultats (
  user_id uuid primary key references auth.users on delete cascade,
  cree timestamptz not null default now(),
  sig text not null check (length(sig) <= 20000),
  niveau50 boolean not null,
  presentoir jsonb not null check (length(presentoir::text) <= 200000)
);
alter table public.presentoir_resultats enable row level security;

create policy "own showcase" on public.presentoir_resultats for select to authenticated
  using (user_id = (select auth.uid()));
revoke all on public.presentoir_resultats from anon, authenticated;
grant select on public.presentoir_resultats to authenticated;
