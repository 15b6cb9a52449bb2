-- The hosted service deletes an account as a role that has no right on this schema, and a trigger function runs with
-- the rights of whoever deletes unless it is told otherwise.
alter function site.noter_depart() security definer;
