-- The app marks each comment and each new plan that it sends: one that comes again, because the answer was lost,
-- is stored once.

alter table site.commentaires add envoi text check (char_length(envoi) <= 64), add unique (user_id, envoi);
alter table site.plans add envoi text check (char_length(envoi) <= 64), add unique (auteur, envoi);
