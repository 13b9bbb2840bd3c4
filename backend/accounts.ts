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
  account('dara', 'made by a partner, still to be completed'),
  account('emil', "in a utility's program, no tier chosen yet"),
  account('fay', "in a utility's program, all signed"),
  account('gil', 'solar panels with an inverter and a battery'),
  account('hana', 'the account is to be closed, smart charging is hidden'),
];
