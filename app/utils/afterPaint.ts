import { startTransition, useEffect, useState } from 'react';

/** Runs a task once the effect of a press shows. What this gives takes the task back. */
export function afterPaint(task: () => void) {
  let timer: ReturnType<typeof setTimeout>;
  const frame = requestAnimationFrame(() => {
    timer = setTimeout(task);
  });
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}

/** False for the first picture of a screen: what lies below its edge comes right after it. */
export function useHasPainted() {
  const [hasPainted, setHasPainted] = useState(false);
  useEffect(() => afterPaint(() => startTransition(() => setHasPainted(true))), []);
  return hasPainted;
}
