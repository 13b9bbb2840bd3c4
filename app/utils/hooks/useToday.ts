import { useState } from 'react';
import { moment } from '#/i18n/dates';
import { useReturn } from './useReturn';

/** With the hour: at home the day may begin at another one than here. */
const getToday = () => moment().format('YYYY-MM-DD HH Z');

/**
 * The day, which texts such as "Yesterday" are made of. Whoever shows one uses this: after a night
 * in the background it is written anew, also where the data hasn't changed.
 */
export function useToday() {
  const [today, setToday] = useState(getToday);
  useReturn(() => setToday(getToday()));
  return today;
}
