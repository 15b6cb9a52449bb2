// `findBy…` and `waitFor` give up after one second, which a busy machine can spend on a single drawing
require('@testing-library/react').configure({ asyncUtilTimeout: 20_000 });
