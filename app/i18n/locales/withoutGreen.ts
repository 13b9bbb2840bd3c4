import { APP_CONFIG } from '#/config/appConfig';

const ENDING = /HideGreen$/;

/** Editions that speak of money alone say "bodyHideGreen" where the others say "body". */
export function withoutGreen<Table extends Readonly<Record<string, string>>>(table: Table): Table {
  if (!APP_CONFIG.HIDE_GREEN) return table;
  const own = Object.entries(table).filter(([key]) => ENDING.test(key));
  return {
    ...table,
    ...Object.fromEntries(own.map(([key, text]) => [key.replace(ENDING, ''), text])),
  };
}
