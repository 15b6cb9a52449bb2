-- Each look at a plan asks who announced it.
create index on site.publications (plan);
