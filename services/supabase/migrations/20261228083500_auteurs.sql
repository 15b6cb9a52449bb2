-- Each by an index, whatever the database expects: where few have written much, it would read the whole forum for each
-- account that has written nothing, and answer nobody for seconds.
alter policy "authors" on public.profiles using (
  (select true from public.posts p where p.author = profiles.id order by envoi limit 1)
  or (select true from public.answers a where a.author = profiles.id order by envoi limit 1)
);
