// Which drawing each icon name has. Most come straight from the family; the rest are composed.
import { blob, box, disc, grown, type Kit, placed, type Shape, union } from './kit.ts';

/** Names whose drawing the family has. */
export const FROM_FAMILY: Record<string, string> = {
  ArrowRightToBracket: 'sign-in',
  BatteryBolt: 'battery-charging',
  BatteryEmpty: 'battery-empty',
  BatteryExclamation: 'battery-warning',
  BatteryFull: 'battery-full',
  BatteryHalf: 'battery-medium',
  BatteryQuarter: 'battery-low',
  BatteryThreeQuarters: 'battery-high',
  Bell: 'bell',
  Bolt: 'lightning',
  Book: 'book',
  BookOpen: 'book-open',
  Briefcase: 'briefcase',
  Bullhorn: 'megaphone-simple',
  Calendar: 'calendar-blank',
  Car: 'car',
  CarSide: 'car-profile',
  ChargingStation: 'charging-station',
  ChartSimple: 'chart-bar',
  Chatbot: 'robot',
  Circle: 'circle',
  CircleCheck: 'check-circle',
  CircleDollar: 'currency-circle-dollar',
  CircleExclamation: 'warning-circle',
  CircleInfo: 'info',
  CirclePlus: 'plus-circle',
  CircleQuestion: 'question',
  Clock: 'clock',
  CloudBolt: 'cloud-lightning',
  CloudSun: 'cloud-sun',
  Coins: 'coins',
  Compass: 'compass',
  Copy: 'copy',
  EarthAmericas: 'globe-hemisphere-west',
  Envelope: 'envelope',
  Eye: 'eye',
  EyeSlash: 'eye-slash',
  FaceSmile: 'smiley',
  File: 'file',
  FileInvoice: 'invoice',
  FileLines: 'file-text',
  Flask: 'flask',
  GasPump: 'gas-pump',
  Gauge: 'speedometer',
  Gear: 'gear-six',
  Gift: 'gift',
  House: 'house-simple',
  Leaf: 'leaf',
  License: 'identification-card',
  LocationArrow: 'navigation-arrow',
  LocationDot: 'map-pin',
  LockKeyhole: 'lock-key',
  LockKeyholeOpen: 'lock-key-open',
  Map: 'map-trifold',
  Megaphone: 'megaphone',
  Messages: 'chats',
  Mug: 'coffee',
  Pen: 'pencil-simple',
  PencilSlash: 'pencil-simple-slash',
  PiggyBank: 'piggy-bank',
  PinCircle: 'map-pin',
  Plug: 'plug',
  Road: 'road-horizon',
  Scroll: 'scroll',
  Seedling: 'plant',
  Shield: 'shield',
  Signal: 'cell-signal-full',
  SignalSlash: 'cell-signal-slash',
  Solar: 'solar-roof',
  SolarPanel: 'solar-panel',
  Star: 'star',
  Sun: 'sun',
  Swap: 'swap',
  Table: 'table',
  Timer: 'timer',
  Trash: 'trash',
  TriangleExclamation: 'warning',
  Trophy: 'trophy',
  UnlockKeyhole: 'lock-open',
  User: 'user',
  WindTurbine: 'windmill',
  Wrench: 'wrench',
};

/** Drawings made of lines alone: the solid set shows them in bold lines. */
export const LINES_FROM_FAMILY: Record<string, string> = {
  AnglesUpDown: 'caret-up-down',
  ArrowRightArrowLeft: 'arrows-left-right',
  ArrowTurnDownLeft: 'arrow-elbow-down-left',
  ArrowsRotate: 'arrows-clockwise',
  Bars: 'list',
  BarsFilter: 'funnel-simple',
  BullseyeArrow: 'target',
  Check: 'check',
  ChevronDown: 'caret-down',
  ChevronLeft: 'caret-left',
  ChevronRight: 'caret-right',
  ChevronUp: 'caret-up',
  DollarSign: 'currency-dollar',
  Download: 'download-simple',
  Ellipsis: 'dots-three',
  MagnifyingGlass: 'magnifying-glass',
  Plus: 'plus',
  Sliders: 'sliders-horizontal',
  Sort: 'sort-descending',
  SterlingSign: 'currency-gbp',
  SwapArrows: 'arrows-down-up',
  WiFiSignal: 'wifi-high',
  Xmark: 'x',
};

type Point = [number, number];

/** A dial with its needle; `ticks` are the marks along its edge. */
function dial(kit: Kit, needle: Point, hasTicks: boolean): Shape {
  // Left, top and right, each 56 from the dial's centre at (128, 128).
  const ticks: Point[] = [
    [72, 128],
    [128, 72],
    [184, 128],
  ];
  // The needle turns on a hub at (128, 140), a little below the centre. In the solid set these
  // marks are cut out, with widths of their own; otherwise they follow the stroke, so a regular
  // tick has a radius of 16 * 0.6 = 9.6.
  const marks = [
    kit.pen([[128, 140], needle], kit.isSolid ? 16 : kit.stroke),
    disc(128, 140, kit.isSolid ? 18 : kit.stroke),
    ...(hasTicks ? ticks.map(([x, y]) => disc(x, y, kit.isSolid ? 10 : kit.stroke * 0.6)) : []),
  ];
  return kit.mark(kit.ring(128, 128, 96), union(...marks));
}

/** A coin with a currency's sign. */
const coin = (kit: Kit, sign: string): Shape =>
  kit.mark(kit.ring(128, 128, 96), placed(kit.line(sign), 128, 128, 0.6));

/** The sign for any currency. */
const anyCurrency = (kit: Kit): Shape => {
  // Each arm runs from its corner halfway to the centre, so from (60, 60) to (94, 94). That end is
  // about 48 from the centre and lies within the ring's band, 38.4 to 64 in the regular weight, so
  // arm and ring join.
  const corners: Point[] = [
    [60, 60],
    [196, 60],
    [60, 196],
    [196, 196],
  ];
  // Thicker than the kit's stroke because the badge that holds this sign shrinks it to about a
  // quarter: 25.6 becomes roughly 6 in the regular weight.
  const width = kit.stroke * 1.6;
  return union(
    disc(128, 128, 64).subtract(disc(128, 128, 64 - width)),
    ...corners.map((corner) =>
      kit.pen([corner, [(corner[0] + 128) / 2, (corner[1] + 128) / 2]], width),
    ),
  );
};

/**
 * An upright with a foot, and one crossbar for each height in `bars`. The four pegs of a bar end
 * 20 above it, since y grows downwards. Everything is a line, so the solid set differs only in its
 * thicker stroke.
 */
const pole = (kit: Kit, bars: number[]): Shape =>
  union(
    kit.pen([
      [128, 32],
      [128, 224],
    ]),
    kit.pen([
      [96, 224],
      [160, 224],
    ]),
    ...bars.flatMap((y) => [
      kit.pen([
        [48, y],
        [208, y],
      ]),
      ...[56, 96, 160, 200].map((x) =>
        kit.pen([
          [x, y - 20],
          [x, y],
        ]),
      ),
    ]),
  );

/**
 * A sack with a dollar sign. The sign is put on the body before the neck joins, so in the solid
 * set it is cut out of the body alone.
 */
const sack = (kit: Kit): Shape => {
  // Eight points around the sack, mirrored at x = 128. They span 168 from 44 to 212, the width
  // that the wall's thickness is reckoned from below; change both together.
  const body = blob([
    [128, 78],
    [168, 92],
    [212, 152],
    [206, 208],
    [128, 224],
    [50, 208],
    [44, 152],
    [88, 92],
  ]);
  // The first point comes again at the end because the pen draws open lines and wouldn't close the
  // neck by itself.
  const neck = kit.pen([
    [92, 36],
    [164, 36],
    [148, 72],
    [108, 72],
    [92, 36],
  ]);
  // Subtracting a smaller copy hollows the body. In the regular weight the factor is 1 - 32 / 168,
  // about 0.81, which takes about 32 off the width and leaves a wall of about one stroke, 16, on
  // either side. Above and below it is a little thinner, as the body is less high than wide.
  const form = kit.isSolid ? body : body.subtract(grown(body, 1 - (kit.stroke * 2) / 168));
  return neck.unite(kit.mark(form, placed(kit.line('currency-dollar'), 128, 154, 0.46)));
};

/**
 * The mark sits 20 below the middle of the grid, at 0.42 of its size. It is cut out of the solid
 * calendar and drawn into the outlined ones.
 */
const calendarWith = (kit: Kit, mark: Shape): Shape =>
  kit.mark(kit.glyph('calendar-blank'), placed(mark, 128, 148, 0.42));

/** Drawings that the family lacks. */
export const COMPOSED: Record<string, (kit: Kit) => Shape> = {
  BatteryLow: (kit) =>
    kit.mark(kit.glyph('battery-empty'), box(56, 128, 14 + kit.stroke / 4, 34, 7)),
  // Striking out first cuts a gap 2.6 strokes wide and then lays the bar into it, so the bar
  // stands apart from the form in the solid set too.
  BatterySlash: (kit) => kit.struck(kit.glyph('battery-empty')),
  CarSideBolt: (kit) => kit.badged(kit.glyph('car-profile'), kit.full('lightning')),
  // The order matters: the cut is three strokes wide and the limit line one, so a gap of one
  // stroke stays on either side; cutting last would remove the line. In the regular weight the cut
  // begins at x = 152 - 24 = 128, and the charge, from 56 to 120, ends 8 before it.
  ChargeLimit: (kit) => {
    const limit: Point[] = [
      [152, 44],
      [152, 212],
    ];
    return kit
      .glyph('battery-empty')
      .subtract(kit.pen(limit, kit.stroke * 3))
      .unite(kit.pen(limit))
      .unite(box(56, 100, 64, 56, 6));
  },
  // A badge stands in a round gap at the lower right of the form, which is first shrunk to 0.9 to
  // make room. Its mark comes out at about a quarter of its size, so only simple shapes stay
  // readable there.
  ChartMixedUpCircleCurrency: (kit) => kit.badged(kit.line('chart-line-up'), anyCurrency(kit)),
  ChartMixedUpCircleDollar: (kit) =>
    kit.badged(kit.line('chart-line-up'), kit.line('currency-dollar')),
  // The coin shrinks to 0.68 around (128, 88), so its outer radius of 104 becomes about 71 and it
  // ends near y = 159. That keeps it clear of the slot at y = 180, whose thickest line begins at
  // 168.
  CircleDollarToSlot: (kit) =>
    union(
      placed(coin(kit, 'currency-dollar'), 128, 88, 0.68),
      kit.pen([
        [40, 152],
        [40, 212],
        [216, 212],
        [216, 152],
      ]),
      kit.pen([
        [84, 180],
        [172, 180],
      ]),
    ),
  CircleEuro: (kit) => coin(kit, 'currency-eur'),
  CircleLocationArrow: (kit) =>
    kit.mark(kit.ring(128, 128, 96), placed(kit.full('navigation-arrow'), 126, 130, 0.5)),
  CircleSmall: (kit) => kit.ring(128, 128, 48),
  CircleSterling: (kit) => coin(kit, 'currency-gbp'),
  // With `false` there is no disc around the mark: it stands alone in the gap and is drawn larger,
  // at 0.44.
  ClockLeaf: (kit) => kit.badged(kit.glyph('clock'), kit.full('leaf'), false),
  CommentQuestion: (kit) =>
    kit.mark(kit.glyph('chat-circle'), placed(kit.line('question-mark'), 128, 128, 0.56)),
  Dot: () => disc(128, 128, 40),
  GasPumpSlash: (kit) => kit.struck(kit.glyph('gas-pump')),
  // The needle's tip decides the reading. (180, 108) lies 52 to the right of the hub and (76, 108)
  // as far to the left; (128, 76) points straight up.
  GaugeMax: (kit) => dial(kit, [180, 108], true),
  GaugeMin: (kit) => dial(kit, [76, 108], true),
  GaugeSimple: (kit) => dial(kit, [128, 76], false),
  GaugeSimpleMin: (kit) => dial(kit, [76, 108], false),
  // A solid chimney is a filled box. The outlined one is an open line whose right side runs
  // further down, to 104 against 78 on the left, because the roof falls away there.
  HouseChimney: (kit) =>
    kit.glyph('house').unite(
      kit.isSolid
        ? box(176, 36, 32, 72, 6)
        : kit.pen([
            [176, 78],
            [176, 44],
            [204, 44],
            [204, 104],
          ]),
    ),
  LocationDotCircleBolt: (kit) => kit.badged(kit.glyph('map-pin'), kit.full('lightning')),
  // Three bars inside the lens, each given by its x and its top. They share the foot at y = 144,
  // so they are 16, 48 and 32 high.
  MagnifyingGlassChart: (kit) =>
    union(
      kit.line('magnifying-glass'),
      ...[
        [88, 128],
        [116, 96],
        [144, 112],
      ].map(([x, top]) =>
        kit.pen([
          [x, top],
          [x, 144],
        ]),
      ),
    ),
  MagnifyingGlassSlash: (kit) => kit.struck(kit.line('magnifying-glass')),
  // A pin shows its mark at 0.36 of its size in the round head, centred on (128, 104). The filled
  // drawing is taken in every weight, as a thin outline would hardly show at that size.
  PinBolt: (kit) => kit.pin(kit.full('lightning')),
  PinHouse: (kit) => kit.pin(kit.full('house-simple')),
  PinTesla: (kit) => kit.pin(kit.full('car')),
  PlugCircleBolt: (kit) => kit.badged(kit.glyph('plug'), kit.full('lightning')),
  PlugCircleCheck: (kit) => kit.badged(kit.glyph('plug'), kit.line('check')),
  PlugCircleXmark: (kit) => kit.badged(kit.glyph('plug'), kit.line('x')),
  SackDollar: sack,
  // In the solid set only the left half is filled: the box keeps what lies between x = 0 and 128,
  // and the bold outline closes the right half. The other weights show the halves by a line down
  // the middle.
  ShieldHalved: (kit) =>
    kit.isSolid
      ? kit.line('shield').unite(kit.full('shield').intersect(box(0, 0, 128, 256)))
      : kit.line('shield').unite(
          kit.pen([
            [128, 44],
            [128, 228],
          ]),
        ),
  SubscriptionCoins: (kit) => kit.badged(kit.glyph('calendar-blank'), kit.full('coins'), false),
  SubscriptionDollar: (kit) => calendarWith(kit, kit.line('currency-dollar')),
  UtilityPole: (kit) => pole(kit, [72]),
  UtilityPoleDouble: (kit) => pole(kit, [68, 124]),
};
