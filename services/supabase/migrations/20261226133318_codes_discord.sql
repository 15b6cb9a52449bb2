-- The chat bot's link codes that were used. A code is signed, not stored: it is noted here until it has expired.
create table site.codes_discord (
  discord text,
  fin bigint,
  primary key (discord, fin)
);
