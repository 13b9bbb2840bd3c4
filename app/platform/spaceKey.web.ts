const TICKED = '[role="checkbox"], [role="radio"], [role="switch"]';

/** React Native for browsers presses only buttons with the space bar. */
export const pressWithSpace = () =>
  document.addEventListener('keydown', (event) => {
    const { target, key } = event;
    if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(TICKED)) return;
    event.preventDefault();
    target.click();
  });
