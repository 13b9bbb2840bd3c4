export type Timezone = {
  id: number;
  /** Its name in the time-zone database, such as "Europe/London". */
  name: string;
  /** A sign and four digits: "+0100". */
  offset: string;
};
