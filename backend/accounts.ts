/** The seeded accounts, for whoever starts the backend. All share one password. */
const PASSWORD = 'Charge-me-8';

const account = (name: string, about: string) => ({
  email: `${name}@example.test`,
  password: PASSWORD,
  about,
});

export const ACCOUNTS = [
  account('anna', 'a Tesla and a charger, everything works'),
  account('ben', 'four cars and a charger, things gone wrong'),
  account('cleo', 'new, without anything'),
  account('dara', 'made by a partner, with a utility account, still to be completed'),
  account('emil', "in a utility's program, no tier chosen yet; a car and a charger"),
  account('fay', "in a utility's program with incentives, bill credits and a plan; a car"),
  account('gil', 'solar panels with an inverter and a battery; a car and a charger'),
  account('hana', 'the account is to be closed, smart charging is hidden'),
  account('ida', 'older than the app: no time zone, no names, words that it doesn’t know'),
  account('jon', 'the car is sold, and no address was ever given; points, a tariff and a charger'),
];

const FAR_OFF = '2100-01-01T00:00:00.000Z';
/** The profile of a user who has seen what the dashboard tells once, and has answered its questions. */
export const ANSWERED = {
  show_review_prompt: false,
  mobile_app_settings: {
    firmwareNotification: { id: '1.0.6', indicatorSeen: true, snackbarSeen: true },
    chargerLogNotifications: { lastSampleDates: { tamperDetectionActivated: FAR_OFF } },
    smartChargeSummaryModalNextVisible: FAR_OFF,
  },
};
