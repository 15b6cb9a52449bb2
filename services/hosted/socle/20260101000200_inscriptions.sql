-- What a sign-up makes of the account stands with its link: another sign-up with the same address, by anybody, neither
-- spoils that link nor puts its own password into the account that the link opens.
alter table auth.one_time_tokens add column compte jsonb;

update auth.one_time_tokens set compte = to_jsonb(u) from auth.users u where u.id = user_id and kind = 'signup';
