/** The seeded accounts, for whoever starts the backend. All share one password. */
const PASSWORD = 'Charge-me-8';

const account = (name: string, about: string) => ({
  email: `${name}@example.test`,
  password: PASSWORD,
  about,
});

export const ACCOUNTS = [
  account('anna', 'one car, everything works'),
  account('ben', 'four cars, things gone wrong'),
  account('cleo', 'new, without anything'),
  account('emil', "in a utility's program, no tier chosen yet"),
  account('gil', 'solar panels with an inverter and a battery'),
];
