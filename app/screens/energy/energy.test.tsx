/** @jest-environment <rootDir>/jest/withBackend.js */
import type { RootRouteName } from '#/navigation/routes';
import { press } from '../../../jest/press';
import { openSession, renderScreen } from '../../../jest/render';
import { control } from '../../../jest/session';
import { untilOpened, untilRead } from '../../../jest/ways';
import { formatProduction } from './queries';

const NIGHT_RATE = [
  'Energy provider',
  'Brightwell Energy',
  'Rate',
  'Night Saver EV',
  'On-peak',
  '12:00 AM - 12:30 AM  |  4:30 AM - 12:00 AM',
  '28p',
  '/kWh',
  'Off-peak',
  '12:30 AM - 4:30 AM',
  '9p',
  '/kWh',
];

/** What a screen tells, and the screen or the web page to which one of its buttons leads. */
const SCREENS: [
  name: Parameters<typeof openSession>[0],
  route: RootRouteName,
  words: string[],
  button?: string,
  target?: string,
][] = [
  [
    'anna',
    'TariffDetails',
    [
      'Your rate',
      ...NIGHT_RATE,
      'Smart charging uses your rate and the grid’s carbon forecast to find the cheapest and greenest times. Costs are estimates.',
      'Update rate',
    ],
    'update-button',
    'SelectSupplier',
  ],
  [
    'anna',
    'TariffSuccess',
    ['Your energy rate is', 'Brightwell Energy: Night Saver EV', ...NIGHT_RATE, 'Continue'],
  ],
  [
    'cleo',
    'TariffNotSupported',
    [
      'Thanks for the info',
      'We will add your energy details within 2-3 business days. Until then, smart charging will:',
      'Simplify your charging',
      'Plug in and set your ready by time.',
      'Prioritize low carbon charging',
      'We’ll charge when energy is greenest.',
      'Not show energy cost or prices',
      'We can’t work them out until we support your rate.',
      'We use your rate to find the best times to charge. The real cost depends on your energy provider.',
      'Continue',
    ],
    'tariff-not-supported-help',
    'help/tariff-not-supported',
  ],
  [
    'anna',
    'ConfirmEnergySetup',
    [
      'We couldn’t find your rate',
      'Continue to write to our support team. They’ll add it for you.',
      'Your rate lets smart charging pick the cheapest, greenest and most grid-friendly times. You can change it at any time.',
      'Continue',
    ],
    'button-confirmEnergySetup-continue',
    '^mailto:',
  ],
  [
    'anna',
    'EnergySetup',
    [
      'To maximize savings, tell us your electricity plan',
      'We use this to calculate the cheapest and greenest times for you to charge, based on your energy rate.',
      'Continue',
      'Skip for now',
    ],
    'button-energySetup-continue',
    'SelectSupplier',
  ],
  [
    'cleo',
    'SetupTariffIntro',
    [
      'Add your energy supply details',
      'Smart charging will use this information to calculate the cheapest time to charge.',
      'The real cost depends on your energy provider. You can update your details at any time.',
      'Set up',
    ],
    'tariff-intro-continue',
    'SelectSupplier',
  ],
  [
    'anna',
    'SolarSetup',
    [
      'Power your EV with sunshine',
      'Connect your home solar power for a greener, cheaper charge',
      'Solar smart charging',
      'Your car charges with your own solar power first.',
      'We’ll use grid power if needed',
      'Your car will be ready on time, even on a cloudy day.',
      'We optimize for cost',
      'When we need the grid, we charge when energy is cheapest.',
      'Set up',
      'Learn more',
    ],
    'solar-learn-more',
    'redirect/solar-help',
  ],
  [
    'anna',
    'SolarSetup',
    ['Solar', 'Power your EV with sunshine'],
    'solar-set-up',
    'SolarArrayInput',
  ],
  [
    'ida',
    'SolarSettings',
    [
      'Enable solar charging',
      'Solar & Grid Mode',
      'Takes your solar production into account when scheduling smart charging.',
    ],
    'array-size',
    'SolarArrayInput',
  ],
  [
    'gil',
    'SolarSettings',
    [
      '6 kWh',
      'Solar forecasted today',
      '3.2 kW',
      'Production',
      'Setup',
      'Array size',
      '6.4 kW',
      'Inverter',
    ],
    'inverter-card',
    'InverterDetails',
  ],
  [
    'gil',
    'SolarSettings',
    [
      'Enable solar charging',
      'Solar Smart Mode',
      'Varies charging speed. Uses solar, then uses grid energy during low-cost, low-carbon windows.',
      'Solar Only Mode',
      'Charge using only solar energy. Your vehicle won’t charge if it’s not sunny.',
    ],
  ],
  [
    'gil',
    'SolarArrayInput',
    [
      'What size is your array?',
      '6.4',
      'kW',
      'A 10-panel solar system usually has a 4kW array.',
      'Update',
    ],
    'array-size-save',
    'SolarSettings',
  ],
  [
    'gil',
    'CreateOtherBattery',
    [
      'What home battery are you using?',
      'Tell us which battery you have, and we’ll work on supporting it.',
      'Continue',
    ],
  ],
  ['gil', 'InverterDetails', ['Your inverter', 'Last contacted']],
  [
    'gil',
    'InverterDetails',
    [
      'Manufacturer',
      'Helio',
      'Model',
      'Sunny 5',
      'Array size',
      '6.4 kW',
      'Solar production',
      '3.2 kW',
    ],
  ],
  [
    'gil',
    'CreateInverterSuccess',
    ["We've set up your", 'Helio Sunny 5', 'Make', 'Helio', 'Model', 'Sunny 5', 'Continue'],
    'inverter-success-continue',
    'SolarSettings',
  ],
  [
    'gil',
    'BatteryDetails',
    ['Home battery', 'Make', 'Helio', 'Model', 'Store 10', 'Update home battery'],
    'battery-update',
    'SelectBatteryMake',
  ],
  [
    'gil',
    'CreateBatterySuccess',
    [
      "Nice! We've set up your",
      'Helio Store 10',
      'Make',
      'Helio',
      'Model',
      'Store 10',
      'Finish setup',
    ],
    'battery-success-continue',
    'SolarSettings',
  ],
];

test.each(SCREENS)(
  '%s’s %s tells what it should, and leads on',
  async (name, route, words, ...[button, target]) => {
    await control('reset');
    await openSession(name);
    await renderScreen(route, ...([{}] as never));
    await untilRead(...words);
    if (!button || !target) return;
    await press(button);
    await untilOpened(new RegExp(target));
  },
);

test('an inverter that takes some watts at night produces nothing', () => {
  expect(formatProduction(-7)).toBe('0\u00a0kW');
});
