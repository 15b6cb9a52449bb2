-- Each control character takes six bytes of an answer and long to write: a thread full of them held everybody for
-- twelve seconds. Nobody types them, and those that a paste brings along become spaces. Tabs and line ends stay.

create function public.sans_controles() returns trigger
language plpgsql set search_path = '' as $$
begin
  new.body := regexp_replace(new.body, '[\u0001-\u0008\u000b\u000c\u000e-\u001f]', ' ', 'g');
  return new;
end $$;
revoke execute on function public.sans_controles() from public, anon, authenticated;

create trigger sans_controles before insert or update of body on public.posts
  for each row execute function public.sans_controles();
create trigger sans_controles before insert or update of body on public.answers
  for each row execute function public.sans_controles();

update public.posts set body = body where body ~ '[\u0001-\u0008\u000b\u000c\u000e-\u001f]';
-- An answer that holds nothing else stays as it is: without them it would no longer pass the table's own check
update public.answers set body = body
where body ~ '[\u0001-\u0008\u000b\u000c\u000e-\u001f]' and body ~ '[^\s\u0001-\u001f]';
