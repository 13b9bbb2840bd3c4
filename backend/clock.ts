/** The backend's own time: it runs with the machine's and can be moved ahead. */
export function createClock() {
  let ahead = 0;
  return {
    now: () => Date.now() + ahead,
    advance: (seconds: number) => {
      ahead += seconds * 1000;
    },
  };
}

export type Clock = ReturnType<typeof createClock>;

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

export const iso = (moment: number) => new Date(moment).toISOString();

const formats = new Map<string, Intl.DateTimeFormat>();

function formatOf(zone: string) {
  const known = formats.get(zone);
  if (known) return known;
  const format = new Intl.DateTimeFormat('en-GB', {
    timeZone: zone,
    hourCycle: 'h23',
    weekday: 'short',
    year: 'numeric',
    month: '2-digit',
    day: '2-digit',
    hour: '2-digit',
    minute: '2-digit',
    second: '2-digit',
  });
  formats.set(zone, format);
  return format;
}

function partsOf(moment: number, zone: string) {
  const parts = formatOf(zone).formatToParts(moment);
  return Object.fromEntries(parts.map(({ type, value }) => [type, value]));
}

/** How far a zone's clocks are ahead of UTC at this moment. */
export function zoneOffset(moment: number, zone: string) {
  const { year, month, day, hour, minute, second } = partsOf(moment, zone);
  return (
    Date.parse(`${year}-${month}-${day}T${hour}:${minute}:${second}Z`) -
    Math.floor(moment / 1000) * 1000
  );
}

export const weekdayOf = (moment: number, zone: string) =>
  partsOf(moment, zone).weekday.toUpperCase();

export const timeOfDay = (moment: number, zone: string) => {
  const { hour, minute } = partsOf(moment, zone);
  return `${hour}:${minute}`;
};

/** The moment at which a zone's clocks show this time on the day that holds `moment`. */
export function atTime(moment: number, time: string, zone: string) {
  const midnight = Math.floor((moment + zoneOffset(moment, zone)) / DAY) * DAY;
  const [hours, minutes] = time.split(':').map(Number);
  const wall = midnight + hours * HOUR + minutes * MINUTE;
  return wall - zoneOffset(wall - zoneOffset(moment, zone), zone);
}

/** A moment of the day so many days later; counted from noon, as a day may have 23 or 25 hours. */
export const daysLater = (moment: number, days: number, zone: string) =>
  atTime(moment, '12:00', zone) + days * DAY;

/** The next moment at which a zone's clocks show this time. */
export function nextTime(after: number, time: string, zone: string) {
  const today = atTime(after, time, zone);
  return today > after ? today : atTime(daysLater(after, 1, zone), time, zone);
}

/** The start of the next month by a zone's clocks. */
export function nextMonth(moment: number, zone: string) {
  const wall = new Date(moment + zoneOffset(moment, zone));
  const first = Date.UTC(wall.getUTCFullYear(), wall.getUTCMonth() + 1);
  return first - zoneOffset(first, zone);
}

/** The first day of the month that lies so many months ahead, or back: "2023-11-01". */
export function monthAt(now: number, ahead: number) {
  const date = new Date(now);
  return iso(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + ahead, 1)).slice(0, 10);
}
