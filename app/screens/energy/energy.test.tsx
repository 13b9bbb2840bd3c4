/** @jest-environment <rootDir>/jest/withBackend.js */
import type { RootRouteName } from '#/navigation/routes';
import { press } from '../../../jest/press';
import { openSession, renderScreen } from '../../../jest/render';
import { control } from '../../../jest/session';
import { untilOpened, untilRead } from '../../../jest/ways';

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
    ],
    'update-button',
    'SelectSupplier',
  ],
  [
    'anna',
    'TariffSuccess',
    [
      'Your energy rate is',
      'Brightwell Energy: Night Saver EV',
      'Energy provider',
      'Brightwell Energy',
      'Rate',
      'Night Saver EV',
      'On-peak',
    ],
  ],
  [
    'anna',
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
    ],
  ],
  [
    'anna',
    'EnergySetup',
    [
      'To maximize savings, tell us your electricity plan',
      'We use this to calculate the cheapest and greenest times for you to charge, based on your energy rate.',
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
    ],
    'tariff-intro-continue',
    'SelectSupplier',
  ],
  [
    'anna',
    'SolarSetup',
    [
      'Solar smart charging',
      'Your car charges with your own solar power first.',
      'We’ll use grid power if needed',
      'Your car will be ready on time, even on a cloudy day.',
      'We optimize for cost',
      'When we need the grid, we charge when energy is cheapest.',
    ],
    'solar-learn-more',
    'redirect/solar-help',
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
      'Solar Only Mode',
      'Charge using only solar energy. Your vehicle won’t charge if it’s not sunny.',
    ],
  ],
  [
    'gil',
    'SolarArrayInput',
    ['A 10-panel solar system usually has a 4kW array.', 'Update'],
    'array-size-save',
    'SolarSettings',
  ],
  [
    'gil',
    'CreateOtherBattery',
    [
      'What home battery are you using?',
      'Tell us which battery you have, and we’ll work on supporting it.',
    ],
  ],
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
    ["We've set up your", 'Helio Sunny 5', 'Make', 'Helio', 'Model', 'Sunny 5'],
    'inverter-success-continue',
    'SolarSettings',
  ],
  [
    'gil',
    'BatteryDetails',
    ['Make', 'Helio', 'Model', 'Store 10'],
    'battery-update',
    'SelectBatteryMake',
  ],
  [
    'gil',
    'CreateBatterySuccess',
    ["Nice! We've set up your", 'Helio Store 10', 'Make', 'Helio', 'Model', 'Store 10'],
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
