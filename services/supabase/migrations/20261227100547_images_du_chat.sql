-- A channel's page only counts the pictures: to do so it read all of them, which may be hundreds of megabytes.
alter table chat.messages
  add nombre_images integer not null generated always as (cardinality(images)) stored;
