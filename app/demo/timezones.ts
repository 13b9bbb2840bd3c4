import type { Timezone } from '#/redux/timezonesById/types';

export const DEMO_TIMEZONES: Timezone[] = [
  { id: 435, name: 'Europe/Berlin', offset: '+0200' },
  { id: 466, name: 'Europe/Prague', offset: '+0200' },
  { id: 484, name: 'Europe/Vienna', offset: '+0200' },
  { id: 2, name: 'Europe/London', offset: '+0100' },
  { id: 6, name: 'Africa/Accra', offset: '+0000' },
  { id: 4, name: 'US/Eastern', offset: '-0400' },
  { id: 3, name: 'US/Pacific', offset: '-0700' },
];
