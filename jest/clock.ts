// Lets time pass at once, for what reads the clock. Timers go on as they were.
const now = Date.now;
let later = 0;
Date.now = () => now() + later;

export const passTime = (seconds: number) => {
  later += 1000 * seconds;
};
export const MINUTE = 60;
