-- The hosted service hands whatever is made in the public schema to every caller, guests included. Doing the same
-- here lets a test show what a forgotten "revoke" or a table without row security would open there.
grant usage on schema public to anon, authenticated;
alter default privileges in schema public grant all on tables to anon, authenticated;
alter default privileges in schema public grant all on sequences to anon, authenticated;
alter default privileges in schema public grant all on functions to anon, authenticated;
