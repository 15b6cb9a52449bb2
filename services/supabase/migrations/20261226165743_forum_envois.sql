-- The app marks each message that it sends: one that comes again, because the answer was lost, is refused.

alter table public.posts add envoi text check (char_length(envoi) <= 64), add unique (author, envoi);
alter table public.answers add envoi text check (char_length(envoi) <= 64), add unique (author, envoi);

grant insert (envoi) on public.posts, public.answers to authenticated;

-- The two new keys begin with the author
drop index public.posts_author, public.answers_author;
