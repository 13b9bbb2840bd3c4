// The pictures that are files: they keep their colours in every brand.
import {
  badge,
  circle,
  type Drawing,
  icon,
  path,
  type Role,
  type Shape,
  sparkle,
  toSvg,
} from '../kit.ts';
import { object, square } from './compose.ts';
import { illustrations } from './illustrations.ts';
import { car } from './things.ts';

type Colours = Record<Role, string>;

const leaf: Colours = {
  ground: '#D5F0E9',
  figure: '#285F54',
  extra1: '#FBFDFC',
  extra2: '#F4FAFB',
  white: '#FFFFFF',
};
const night = { ...leaf, ground: '#19332E', figure: '#0E2B2E' };
const sun = { ...leaf, ground: '#FBEBC0', figure: '#7A5200' };
const sky = { ...leaf, ground: '#DAEDEF', figure: '#234043' };
const earth = { ...leaf, ground: '#ECE5DC', figure: '#4B4238' };
const alarm = { ...leaf, ground: '#FFE3E1', figure: '#A8211B' };
const grey = { ...leaf, ground: '#ECEFED', figure: '#808784' };

type Picture = { svg: string; width: number; height: number };

const SIZE = 400;

const draw = (drawing: Drawing, colours: Colours = leaf): Picture => ({
  svg: toSvg(drawing, colours),
  width: SIZE,
  height: Math.round((SIZE * drawing.height) / drawing.width),
});

const of = (name: string, colours?: Colours, ...more: (Shape | Shape[])[]) =>
  draw(object(name, ...more), colours);

const raw = (width: number, height: number, content: string, scale = 1): Picture => ({
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${content}</svg>`,
  width: Math.round(width * scale),
  height: Math.round(height * scale),
});

const FONT = 'font-family="Figtree, Arial, sans-serif" font-weight="700"';

/** A name in its own colour: stands for a logo. */
const wordmark = (name: string, colour: string, width: number) =>
  raw(
    width,
    64,
    `<text x="${width / 2}" y="45" text-anchor="middle" font-size="40" fill="${colour}" ${FONT}>${name}</text>`,
    2,
  );

/** A sticker as it is found on a charger, with the line to look for. */
const sticker = (maker: string, line: string) =>
  raw(
    320,
    200,
    `<rect x="4" y="4" width="312" height="192" rx="14" fill="#fff" stroke="#C2C9C6" stroke-width="3"/>
    <text x="24" y="46" font-size="22" fill="#111C18" ${FONT}>${maker}</text>
    <path d="M24 66h272M24 162h150M24 176h110" stroke="#DFE4E2" stroke-width="5" stroke-linecap="round"/>
    <rect x="18" y="86" width="200" height="46" rx="8" fill="#D5F0E9" stroke="#285F54" stroke-width="3"/>
    <text x="30" y="117" font-size="22" fill="#19332E" ${FONT}>${line}</text>
    <path d="M240 88h12v12h-12zM264 88h12v12h-12zM288 88h8v12h-8zM240 112h24v12h-24zM276 112h20v12h-20zM240 136h12v12h-12zM264 136h32v12h-32z" fill="#111C18"/>`,
    1.25,
  );

const flag = (content: string) => raw(60, 40, content, 3);
const CROSSES = `<path d="M0 0l60 40M60 0 0 40" stroke="#fff" stroke-width="8"/>
  <path d="M0 0l60 40M60 0 0 40" stroke="#C8102E" stroke-width="3"/>
  <path d="M30 0v40M0 20h60" stroke="#fff" stroke-width="13"/>
  <path d="M30 0v40M0 20h60" stroke="#C8102E" stroke-width="7"/>`;
const ukFlag = (blue: string) => flag(`<path d="M0 0h60v40H0Z" fill="${blue}"/>${CROSSES}`);
const star = (x: number, y: number, r: number) =>
  `<path transform="translate(${x} ${y}) scale(${r})" fill="#fff" d="M0-1 .22-.31H.95L.36.12.59.81 0 .38-.59.81-.36.12-.95-.31h.73Z"/>`;

/** The app's icon in other colours. */
const appIcon = (ground: string, ring: string, bolt: string) =>
  raw(
    120,
    120,
    `<defs><linearGradient id="r" x1="0" x2="1">${[
      '#E40303',
      '#FF8C00',
      '#FFED00',
      '#008026',
      '#24408E',
      '#732982',
    ]
      .map((colour, at) => `<stop offset="${at / 5}" stop-color="${colour}"/>`)
      .join('')}</linearGradient></defs>
    <rect width="120" height="120" rx="26" fill="${ground}"/>
    <circle cx="60" cy="60" r="35" fill="none" stroke="${bolt}" stroke-opacity=".18" stroke-width="10"/>
    <circle cx="60" cy="60" r="35" fill="none" stroke="${ring}" stroke-width="10" stroke-linecap="round" stroke-dasharray="165 220" transform="rotate(-90 60 60)"/>
    <path d="M64 39 47 63h10l-3 18 19-25H62Z" fill="${bolt}"/>`,
    2,
  );

const bigCar = square(
  path('M24 196h208', { stroke: 'figure', width: 4, opacity: 0.35 }),
  car(28, 98, 1.33, { body: 'figure', glass: 'ground', tyre: 'figure' }),
);
const cars = square(
  circle(128, 128, 112, { fill: 'ground' }),
  car(70, 62, 0.9, { body: 'white', glass: 'figure', tyre: 'figure' }),
  car(30, 118, 1.05, { body: 'figure', glass: 'white', tyre: 'figure' }),
  sparkle(208, 148, 9),
);
const withBadge = (drawing: Drawing, ...more: Shape[][]): Drawing => ({
  ...drawing,
  shapes: [...drawing.shapes, ...more.flat()],
});

const GENERAL = 'general/onboarding';
const ONBOARDING = 'orvane/onboarding';
const SUMMARY = 'orvane/sessionSummary';
const SMART = 'orvane/smartCharge';
const REWARDS = 'orvane/rewards';

/** By the file's place below assets/images. */
export const pictures: Record<string, Picture> = {
  [`${GENERAL}/AUFlag`]: flag(
    `<path d="M0 0h60v40H0Z" fill="#012169"/><g transform="scale(.5)">${CROSSES}</g>${star(15, 30, 6)}${star(45, 34, 3)}${star(45, 7, 3)}${star(37, 19, 3)}${star(52, 16, 3)}${star(48, 23, 2)}`,
  ),
  [`${GENERAL}/UKFlag`]: ukFlag('#012169'),
  [`${GENERAL}/UKFlagWhite`]: ukFlag('#00247D'),
  [`${GENERAL}/USFlag`]: flag(
    `<path d="M0 0h60v40H0Z" fill="#fff"/><path d="M0 1.5h60M0 7.7h60M0 13.9h60M0 20h60M0 26.2h60M0 32.3h60M0 38.5h60" stroke="#B22234" stroke-width="3.1"/><path d="M0 0h26v21.6H0Z" fill="#3C3B6E"/>${[3, 9, 15, 21].map((x) => [4, 11, 18].map((y) => star(x + 1, y, 1.7)).join('')).join('')}`,
  ),
  [`${GENERAL}/worldFlag`]: of('globe-hemisphere-west', sky),
  [`${GENERAL}/loading-placeholder`]: raw(
    75,
    32,
    '<rect x="6" y="8" width="63" height="16" rx="8" fill="#ECEFED"/>',
    2,
  ),
  [`${GENERAL}/programConfigError`]: of('plugs', alarm, badge('x', 194, 76, 26)),
  'general/evse/smartenit/smartenit': sticker('Charger', 'ID  4F2A-91C7'),
  'general/evse/easee/easeeLogo': wordmark('easee', '#1F2A44', 160),

  'orvane/vehicle/evCar': draw(bigCar),
  'orvane/logo/LogoNavBar': raw(
    150,
    32,
    `<g transform="translate(16 16)"><circle r="11" fill="none" stroke="#19332E" stroke-opacity=".2" stroke-width="4"/><circle r="11" fill="none" stroke="#13A538" stroke-width="4" stroke-linecap="round" stroke-dasharray="52 70" transform="rotate(-90)"/><path d="M1.5-6-4 1.4h3L-2 7l6-8H.6Z" fill="#19332E"/></g><text x="36" y="24" font-size="23" fill="#19332E" ${FONT}>Orvane</text>`,
    3,
  ),
  'orvane/multipleEVs/multipleEVs': draw(cars),
  'orvane/multipleEVs/addMultipleEVs': draw(withBadge(cars, badge('plus', 200, 84, 26))),

  [`${ONBOARDING}/landing1`]: draw(illustrations.Landing as Drawing, night),
  [`${ONBOARDING}/landing2`]: of('clock-clockwise', leaf, badge('lightning', 192, 74, 28)),
  [`${ONBOARDING}/landing3`]: of('piggy-bank', leaf, badge('leaf', 196, 76, 28)),
  [`${ONBOARDING}/landing4`]: of('chart-bar', sky, badge('lightning', 192, 74, 28)),
  [`${ONBOARDING}/landing5`]: of('charging-station', sun, badge('check', 192, 74, 28)),
  [`${ONBOARDING}/testTube`]: of('test-tube', sky),
  [`${ONBOARDING}/wallboxSerial`]: sticker('Wallbox', 'S/N  482 913'),
  [`${ONBOARDING}/zaptecSerial`]: sticker('Zaptec', 'ZAP 012 345'),
  [`${ONBOARDING}/carPoint`]: of('map-pin-area', sky),
  [`${ONBOARDING}/charger`]: of('charging-station'),
  [`${ONBOARDING}/connectBeta`]: of('car-profile', leaf, badge('link', 190, 82, 28)),
  [`${ONBOARDING}/connectTesla`]: of('car-simple', alarm, badge('link', 196, 82, 28)),
  [`${ONBOARDING}/magnifying-glass`]: of('magnifying-glass', sky),
  [`${ONBOARDING}/piggyBank`]: of('piggy-bank'),
  [`${ONBOARDING}/electricCar`]: draw(withBadge(bigCar, badge('lightning', 196, 62, 26))),
  [`${ONBOARDING}/supplierDetails`]: of('identification-card', sky),
  [`${ONBOARDING}/unsupported`]: of('prohibit', earth),
  [`${ONBOARDING}/welcome`]: draw(illustrations.Welcome as Drawing),

  'orvane/alternateIcons/orvane-default': appIcon('#0E2B2E', '#50FB60', '#F4FAFB'),
  'orvane/alternateIcons/orvane-classic': appIcon('#50BA48', '#FFFFFF', '#FFFFFF'),
  'orvane/alternateIcons/orvane-darkMode': appIcon('#111111', '#F4FAFB', '#50FB60'),
  'orvane/alternateIcons/orvane-pride': appIcon('#FFFFFF', 'url(#r)', '#0E2B2E'),

  'orvane/closeAccount/closeAccountInProgress': of('hourglass-medium', earth),
  'orvane/closeAccount/closeAccountRequest': of('user-minus', earth),
  'orvane/newFeatures/trickleCharge': of('battery-medium', leaf, badge('drop', 196, 84, 26)),
  'orvane/pushNotifications/turnOnPushNotifications': of('bell-ringing', sun),

  [`${REWARDS}/PayPal`]: wordmark('PayPal', '#003087', 170),
  [`${REWARDS}/venmo`]: wordmark('venmo', '#3D95CE', 170),
  [`${REWARDS}/present`]: of('gift'),
  [`${REWARDS}/CoffeeBanner`]: raw(
    343,
    120,
    `<rect width="343" height="120" rx="12" fill="#ECE5DC"/><g transform="translate(216 -4)">${toSvg(
      square(icon('coffee', 64, 64, 120)),
      earth,
    )
      .replace(/^<svg[^>]*>/, '')
      .replace('</svg>', '')}</g>`,
    2,
  ),
  [`${REWARDS}/consent/giftInHands`]: of('hand-heart', leaf, badge('gift', 190, 74, 28)),
  [`${REWARDS}/consent/illustrationGreenCommunity`]: of(
    'users-three',
    leaf,
    badge('leaf', 196, 74, 28),
  ),
  [`${REWARDS}/consent/balance`]: of('scales', sky),
  [`${REWARDS}/consent/planet`]: of('globe-hemisphere-east', leaf, badge('heart', 196, 74, 28)),

  [`${SMART}/carSetup`]: of('car-profile', leaf, badge('lightning', 190, 82, 28)),
  [`${SMART}/piggySavings`]: of('piggy-bank', sun, badge('coins', 196, 76, 28)),
  [`${SMART}/smartChargingOff`]: of('charging-station', grey, badge('x', 192, 72, 26)),
  [`${SMART}/smartChargingOn`]: of('charging-station', leaf, badge('check', 192, 72, 26)),
  [`${SMART}/worldInHands`]: of('globe-hemisphere-west', leaf, badge('hand-heart', 196, 182, 30)),
  [`${SMART}/greenSchedule`]: of('calendar-check', leaf, badge('leaf', 192, 74, 28)),
  [`${SMART}/sunshine`]: of('sun', sun),
  [`${SMART}/tariff`]: of('receipt', sky),

  [`${SUMMARY}/presentGrey`]: of('gift', grey),
  [`${SUMMARY}/present`]: of('gift', leaf, badge('star', 194, 74, 28)),
  [`${SUMMARY}/sunnyIntervals`]: of('cloud-sun', sun),
  [`${SUMMARY}/worldHeating`]: of(
    'thermometer-hot',
    alarm,
    badge('globe-hemisphere-west', 192, 176, 30),
  ),
  [`${SUMMARY}/piggyBankNoSavings`]: of('piggy-bank', grey),
  [`${SUMMARY}/piggyBankSavings`]: of('piggy-bank', leaf, badge('coins', 196, 76, 28)),

  'orvane/solar/solar1': of('solar-roof', sun),
  'orvane/solar/solar2': of('solar-panel', sun),
  'orvane/solar/solar3': of('sun-horizon', sun),
  'orvane/solar/solar4': of('battery-charging', sun),
  'orvane/solar/solar5': of('house-line', sun, badge('sun', 192, 74, 28)),
  'orvane/solar/solar-sunny': of('sun', sun),
  'orvane/solar/tick': draw(
    square(
      circle(128, 128, 112, { fill: 'ground' }),
      path('M76 132l36 36 70-76', { stroke: 'figure', width: 20 }),
    ),
  ),
};
