// The pictures that are files, by their place below assets/images.

import { ALTERNATE_ICONS, BRANDS } from '../brands.ts';
import { box, type Drawing, disc, fill, line, place, scene, toSvg } from '../kit.ts';
import {
  battery,
  bolt,
  cable,
  car,
  chargingPost,
  connector,
  house,
  pylon,
  solarPanel,
  wallbox,
} from '../things/home.ts';
import { coin, coins, gift, piggyBank } from '../things/money.ts';
import { cloud, globe, leaf, plant, sparkle, sun, tree, turbine } from '../things/nature.ts';
import {
  badge,
  bell,
  calendar,
  card,
  clock,
  hourglass,
  magnifier,
  phone,
  pin,
  plug,
  receipt,
  scales,
  sign,
  socket,
  testTube,
  thermometer,
} from '../things/objects.ts';
import { bust, hand, SKIN } from '../things/people.ts';
import { chargingCar, FLOOR, object, stage } from './compose.ts';
import { illustrations } from './illustrations.ts';
import {
  appIcon,
  chargePoint,
  coffeeBanner,
  easee,
  flags,
  type Picture,
  payouts,
  placeholder,
  setButton,
  wallboxLabel,
  zaptecLabel,
} from './marks.ts';
import { palettes } from './palettes.ts';

/** Wide enough for a slide on a sharp phone. */
const LARGE = 720;
/** For pictures that only rows and small prompts show. */
const SMALL = 320;

/**
 * Turns a drawing into a finished picture: toSvg gets the drawing together with the palette, and
 * the size follows from the wanted width. The height keeps the drawing's own proportions and is
 * rounded to a whole number, so the 200 by 96 car at width 400 becomes 192 high, and the 375 by
 * 250 plan scene at 1125 becomes 750. Both defaults are positional: an entry that wants another
 * width must name its palette as well, even when that is palettes.leaf. The width changes no
 * coordinate in the drawing itself.
 */
const draw = (drawing: Drawing, colours = palettes.leaf, width = LARGE): Picture => ({
  svg: toSvg(drawing, colours),
  width,
  height: Math.round((width * drawing.height) / drawing.width),
});

/**
 * The smaller white car stands higher up and comes first in the list, so the larger one, lower
 * down, is painted over it and seems nearer. Swapping the two entries would turn that round. Both
 * pictures of several cars spread this same list, one with a plus badge added, so a car moved here
 * moves in both and has to stay clear of the badge at 200, 74.
 */
const twoCars = [
  place(104, 158, car('white', 'soft'), { scale: 0.88 }),
  place(144, 212, car(), { scale: 1.02 }),
];

/**
 * Four columns of a chart, laid out for a phone's screen, whose content is placed around the
 * screen's middle. Each starts 12 after the one before and is 8 wide, so they run from -22 to 22
 * and fit the screen, which reaches from -28 to 28. The y of 8 - height puts all feet on the line
 * y = 8: the last, 42 high, runs from -34 to 8. Only that last one is painted as sun. Another
 * height added here would begin at 26 and run over the screen's edge.
 */
const bars = [18, 30, 24, 42].map((height, index) =>
  box(-22 + 12 * index, 8 - height, 8, height, 3, index === 3 ? 'sun' : 'body'),
);

/**
 * A phone joined to a car, for the two connect pictures, which differ only in the car's paint and
 * the palette. The paint's type is read from car itself, so it follows any change there and takes
 * a fixed colour as well as a role. The half transparent line runs from 104, 88 to 182, 106 in the
 * scene's own coordinates; it does not follow the phone or the car when they are moved. The badge
 * comes after the line and so covers the middle of it.
 */
const linked = (paint: Parameters<typeof car>[0]) =>
  stage(
    place(66, 174, phone([...bolt('deep')]), { scale: 0.98, turn: -6 }),
    line('M104 88q40-34 78 18', 'deep', 4, 0.5),
    place(146, 78, badge('link'), { scale: 0.9 }),
    place(156, 216, car(paint), { scale: 0.86 }),
  );

/**
 * A large wallbox with its cable, marked as working or not. The cable is drawn in the scene's
 * coordinates: it starts at 112, 180, just under the box, and ends at 184, 170, where the
 * connector, turned to point up, hides its end. Moving or scaling the box or the connector
 * therefore means redrawing this path too. Everything here is painted by role, without a fixed
 * colour, which lets palettes.grey mute the whole picture for smart charging that is off, while
 * the cross for unsupported hardware keeps its colours on palettes.earth.
 */
const wallboxWith = (mark: 'check' | 'cross') =>
  stage(
    place(112, 112, wallbox(), { scale: 2.7 }),
    cable('M112 180c0 50 72 40 72 4v-14', 'figure'),
    place(184, 154, connector(), { scale: 1.2, turn: -90 }),
    place(170, 62, badge(mark), { scale: 1.15 }),
  );

/** Two hands that meet below what they hold: flat, or round as a bowl. */
const tray = [
  place(80, 184, hand(SKIN.tan, 'deep'), { scale: 0.76, turn: 4 }),
  place(176, 184, hand(SKIN.tan, 'deep'), { scale: 0.76, turn: -4, flip: true }),
];
/**
 * Mirrored about x = 128 like the tray, but tilted by 36 degrees instead of 4, and here the left
 * hand is the flipped one. The globe it holds is placed before it, so the hands lie over the
 * globe's lower edge, which reaches down to about y = 173 (100 + 56 × 1.3). Putting the hands
 * first would hide them partly behind it.
 */
const bowl = [
  place(82, 166, hand(SKIN.tan, 'deep'), { scale: 0.92, turn: 36, flip: true }),
  place(174, 166, hand(SKIN.tan, 'deep'), { scale: 0.92, turn: -36 }),
];

/**
 * These are the beginnings of keys, without the slash at the end, since each key adds its own.
 * Changing one moves its whole group of pictures to another folder. Keys under general/evse and
 * the smaller orvane folders are written out in full and do not follow.
 */
const GENERAL = 'general/onboarding';
const ONBOARDING = 'orvane/onboarding';
const SUMMARY = 'orvane/sessionSummary';
const SMART = 'orvane/smartCharge';
/**
 * Some keys go one folder deeper, to consent, so this prefix stands for more than one folder.
 */
const REWARDS = 'orvane/rewards';

/**
 * Each key is a path without a file ending. All entries are drawn while the module loads, so the
 * helpers they use must be defined above. The key type is a plain string: a misspelt key is no
 * type error, and a key given twice silently keeps only the later picture. Entries from marks.ts
 * are finished pictures and go in as they are; the others pass through draw. One illustration can
 * serve several keys in other palettes or widths, as Gift does in leaf and grey. Paints given as
 * hex codes, such as '#E8604C', stay the same in every palette.
 */
export const pictures: Record<string, Picture> = {
  [`${GENERAL}/AUFlag`]: flags.australia,
  [`${GENERAL}/UKFlag`]: flags.britain,
  [`${GENERAL}/UKFlagWhite`]: flags.britainOnWhite,
  [`${GENERAL}/USFlag`]: flags.america,
  [`${GENERAL}/worldFlag`]: flags.world,
  [`${GENERAL}/loading-placeholder`]: placeholder,
  [`${GENERAL}/programConfigError`]: draw(
    object(
      place(64, 136, socket(), { scale: 1.2 }),
      cable('M204 136c34 0 24 40-4 44s-30 26-12 34', 'figure'),
      place(180, 136, plug(), { scale: 1.15, turn: -90 }),
      place(128, 62, badge('warning', '#E8604C')),
    ),
    palettes.alarm,
  ),
  'general/evse/smartenit/smartenit': setButton,
  'general/evse/chargepoint/chargePointLogo': chargePoint,
  'general/evse/easee/easeeLogo': easee,

  'orvane/vehicle/evCar': draw(scene(200, 96, place(100, 88, car())), palettes.leaf, 400),
  'orvane/multipleEVs/multipleEVs': draw(stage(...twoCars)),
  'orvane/multipleEVs/addMultipleEVs': draw(stage(...twoCars, place(200, 74, badge('plus')))),

  [`${ONBOARDING}/landing1`]: draw(illustrations.Landing, palettes.night),
  // charged by the set time, while its owner sits at ease
  [`${ONBOARDING}/landing2`]: draw(illustrations.SeatedUser, palettes.sky),
  [`${ONBOARDING}/landing3`]: draw(
    stage(
      place(112, 212, piggyBank(), { scale: 1.3 }),
      place(102, 72, coin(), { scale: 1.25 }),
      place(222, 216, plant(), { scale: 0.8 }),
    ),
  ),
  [`${ONBOARDING}/landing4`]: draw(
    stage(
      place(92, 214, phone(bars), { scale: 1.36 }),
      place(186, 122, [
        box(-42, -30, 84, 56, 10, 'white'),
        disc(-24, -10, 9, 'sun'),
        line('M-6-15h32M-6-4h20M-30 12h56', 'soft', 6),
      ]),
      place(184, 216, car(), { scale: 0.62 }),
    ),
    palettes.sky,
  ),
  [`${ONBOARDING}/landing5`]: draw(
    stage(chargingCar(FLOOR), place(164, 78, badge('bolt'), { scale: 1.5 })),
    palettes.sunny,
  ),
  [`${ONBOARDING}/testTube`]: draw(
    object(
      place(110, 200, testTube(), { scale: 1.7, turn: 18 }),
      sparkle(66, 84, 10),
      sparkle(196, 170, 8),
    ),
    palettes.sky,
  ),
  [`${ONBOARDING}/wallboxSerial`]: wallboxLabel,
  [`${ONBOARDING}/zaptecSerial`]: zaptecLabel,
  [`${ONBOARDING}/carPoint`]: draw(
    stage(
      fill('M104 234 122 168h12l18 66Z', 'figure', 0.75),
      line('M128 176v6M128 192v9M128 212v12', 'white', 4),
      place(128, 172, pin(), { scale: 1.7 }),
    ),
    palettes.sky,
    SMALL,
  ),
  [`${ONBOARDING}/charger`]: draw(
    stage(
      place(118, 218, chargingPost(), { scale: 1.7 }),
      cable('M142 100c56 0 20 92 40 92s14-30 14-44', 'figure'),
      place(196, 138, connector(), { scale: 1.1, turn: -90 }),
    ),
  ),
  [`${ONBOARDING}/connectBeta`]: draw(linked('body')),
  [`${ONBOARDING}/connectTesla`]: draw(linked('#F2836B'), palettes.sky),
  [`${ONBOARDING}/magnifying-glass`]: draw(
    stage(
      place(58, FLOOR + 4, house(), { scale: 0.62 }),
      place(196, FLOOR + 6, tree(), { scale: 0.9 }),
      place(124, 110, magnifier(), { scale: 1.45 }),
      place(124, 138, pin(), { scale: 0.78 }),
    ),
    palettes.sky,
  ),
  [`${ONBOARDING}/piggyBank`]: draw(illustrations.Save, palettes.leaf, SMALL),
  [`${ONBOARDING}/electricCar`]: draw(stage(chargingCar(FLOOR))),
  [`${ONBOARDING}/supplierDetails`]: draw(
    stage(place(70, FLOOR + 4, pylon(), { scale: 1.4 }), place(152, 196, card(), { scale: 1.15 })),
    palettes.sky,
  ),
  [`${ONBOARDING}/unsupported`]: draw(wallboxWith('cross'), palettes.earth),
  [`${ONBOARDING}/welcome`]: draw(illustrations.Welcome),

  'orvane/alternateIcons/orvane-default': appIcon(BRANDS.orvane.icon),
  'orvane/alternateIcons/orvane-classic': appIcon(ALTERNATE_ICONS.original),
  'orvane/alternateIcons/orvane-darkMode': appIcon(ALTERNATE_ICONS.darkMode),
  'orvane/alternateIcons/orvane-pride': appIcon(ALTERNATE_ICONS.pride),

  'orvane/closeAccount/closeAccountInProgress': draw(
    object(place(128, 204, hourglass(), { scale: 1.45 })),
    palettes.earth,
  ),
  'orvane/closeAccount/closeAccountRequest': draw(
    object(
      box(62, 50, 132, 156, 16, 'white'),
      place(128, 160, bust({ skin: SKIN.tan, hair: 'figure', shirt: 'body' })),
      line('M88 182h80', 'soft', 8),
      place(192, 66, badge('minus', '#E8604C')),
    ),
    palettes.earth,
  ),
  // the car stays awake at night
  'orvane/newFeatures/trickleCharge': draw(
    stage(
      fill('M192 40a25 25 0 1 0 16 42 21 21 0 0 1-16-42Z', 'sun'),
      sparkle(112, 56, 7),
      sparkle(146, 88, 5),
      chargingCar(FLOOR, 'white'),
    ),
    palettes.dusk,
  ),
  'orvane/pushNotifications/turnOnPushNotifications': draw(
    stage(
      place(104, 214, phone([box(-22, 14, 44, 9, 4, 'soft'), box(-22, 30, 30, 9, 4, 'soft')]), {
        scale: 1.4,
      }),
      place(132, 152, bell(), { scale: 1.05, turn: 10 }),
      place(186, 66, [
        disc(0, 0, 19, 'ground'),
        disc(0, 0, 15, '#E8604C'),
        line('M-2-5 1-7V7', 'white', 4),
      ]),
    ),
    palettes.sky,
  ),

  [`${REWARDS}/PayPal`]: payouts.mail,
  [`${REWARDS}/venmo`]: payouts.phone,
  [`${REWARDS}/present`]: draw(illustrations.Gift),
  [`${REWARDS}/CoffeeBanner`]: coffeeBanner,
  [`${REWARDS}/consent/giftInHands`]: draw(
    object(place(128, 188, gift(), { scale: 1.15 }), ...tray),
  ),
  [`${REWARDS}/consent/illustrationGreenCommunity`]: draw(
    stage(
      place(128, 76, leaf(), { scale: 0.9 }),
      place(80, 214, bust({ skin: SKIN.light, hair: '#8A5A33', shirt: 'deep', long: true })),
      place(176, 214, bust({ skin: SKIN.tan, hair: 'figure', shirt: 'sun' })),
      place(128, 222, bust({ skin: SKIN.dark, hair: 'figure', shirt: 'body', long: true }), {
        scale: 1.15,
      }),
      fill('M36 206q92-12 184 0A120 120 0 0 1 36 206Z', 'ground'),
      fill('M36 206q92-12 184 0A120 120 0 0 1 36 206Z', 'body', 0.33),
    ),
  ),
  [`${REWARDS}/consent/balance`]: draw(
    object(
      place(
        128,
        208,
        scales(place(0, -15, bolt('sun'), { scale: 0.62 }), place(0, 2, leaf(), { scale: 0.6 })),
        { scale: 1.42 },
      ),
    ),
    palettes.sky,
  ),
  [`${REWARDS}/consent/planet`]: draw(
    object(
      place(70, 82, turbine(), { scale: 0.62, turn: -38 }),
      place(128, 62, tree(), { scale: 0.5 }),
      place(158, 66, tree(), { scale: 0.4, turn: 18 }),
      place(192, 92, turbine(), { scale: 0.5, turn: 48 }),
      place(128, 142, globe(), { scale: 1.45 }),
    ),
    palettes.sky,
  ),

  [`${SMART}/carSetup`]: draw(stage(chargingCar(FLOOR), place(172, 84, clock(), { scale: 0.9 }))),
  [`${SMART}/piggySavings`]: draw(
    stage(
      place(108, 210, piggyBank(), { scale: 1.25 }),
      place(100, 74, coin(), { scale: 1.2 }),
      place(210, 214, coins(5)),
    ),
    palettes.sunny,
  ),
  [`${SMART}/smartChargingOff`]: draw(wallboxWith('cross'), palettes.grey),
  [`${SMART}/smartChargingOn`]: draw(wallboxWith('check')),
  [`${SMART}/worldInHands`]: draw(object(place(128, 100, globe(), { scale: 1.3 }), ...bowl)),
  [`${SMART}/greenSchedule`]: draw(
    object(
      place(118, 188, calendar([box(5, -39, 23, 23, 6, 'sun')]), { scale: 1.35 }),
      place(190, 214, plant(), { scale: 1.1 }),
    ),
  ),
  [`${SMART}/sunshine`]: draw(object(place(128, 128, sun(), { scale: 1.8 })), palettes.sunny),
  [`${SMART}/tariff`]: draw(
    object(place(112, 208, receipt(), { scale: 1.4 }), place(192, 212, coins(4), { scale: 1.2 })),
    palettes.sky,
  ),

  [`${SUMMARY}/presentGrey`]: draw(illustrations.Gift, palettes.grey),
  [`${SUMMARY}/present`]: draw(illustrations.presentPoints),
  [`${SUMMARY}/sunnyIntervals`]: draw(
    object(
      place(102, 104, sun(), { scale: 1.35 }),
      place(92, 178, cloud('white'), { scale: 1.5 }),
      place(36, 202, cloud('white', 0.7), { scale: 0.7 }),
    ),
    palettes.sky,
  ),
  [`${SUMMARY}/worldHeating`]: draw(
    object(
      place(112, 138, globe(), { scale: 1.45 }),
      place(194, 218, thermometer(), { scale: 1.35 }),
    ),
    palettes.alarm,
  ),
  [`${SUMMARY}/piggyBankNoSavings`]: draw(illustrations.PiggyBankSave, palettes.grey),
  [`${SUMMARY}/piggyBankSavings`]: draw(illustrations.Save),

  'orvane/solar/solar1': draw(illustrations.Solar, palettes.sunny),
  'orvane/solar/solar2': draw(illustrations.SolarThick, palettes.sunny),
  'orvane/solar/solar3': draw(
    stage(
      place(166, 74, sun(), { scale: 1.1 }),
      place(60, 212, solarPanel(), { scale: 0.72 }),
      place(158, 218, car(), { scale: 0.84 }),
    ),
    palettes.sunny,
  ),
  'orvane/solar/solar4': draw(
    stage(
      place(182, 84, sun(), { scale: 0.95 }),
      place(108, FLOOR + 10, battery(0.6), { scale: 1.4 }),
    ),
    palettes.sunny,
  ),
  'orvane/solar/solar5': draw(illustrations.Welcome, palettes.sunny),
  'orvane/solar/solar-sunny': draw(
    object(place(102, 110, sun(), { scale: 1.5 }), place(122, 186, cloud('white'), { scale: 1.1 })),
    palettes.sunny,
  ),
  'orvane/solar/tick': draw(
    scene(
      256,
      256,
      disc(128, 128, 120, 'ground'),
      disc(128, 128, 84, 'deep'),
      place(128, 128, [sign('check', 'white', 4.5)], { scale: 3.6 }),
    ),
  ),
};

/** Pictures that only one brand has, drawn in its tones like all others. */
export const clientPictures: Record<string, Record<string, Picture>> = {
  hallix: {
    // the chosen plan lies across its middle
    'subscription/tierSelection': draw(
      scene(
        375,
        250,
        box(0, 0, 375, 250, 0, 'ground'),
        place(304, 50, sun(), { scale: 0.8 }),
        place(40, 56, cloud('white'), { scale: 0.7 }),
        place(190, 42, cloud('white', 0.7), { scale: 0.5 }),
        fill('M0 176q90-30 190-12t185-8v94H0Z', 'body', 0.3),
        place(70, 222, turbine(), { scale: 1.15 }),
        place(134, 222, turbine(), { scale: 1.5 }),
        place(300, 226, house(), { scale: 0.84 }),
        fill('M0 216q120-16 375 0v34H0Z', 'soft'),
        place(36, 226, tree(), { scale: 0.6 }),
        place(208, 238, car(), { scale: 0.5 }),
      ),
      palettes.leaf,
      1125,
    ),
  },
};
