-- The game day on which a member last fell by a grade: no second fall is proposed in the same season.

alter table site.membres add baisse date;
