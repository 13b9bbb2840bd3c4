import { useEffect, useState } from 'react';

/** The value once it has stayed the same for a while; the first one holds at once. */
export function useDebouncedValue<Value>(value: Value, milliseconds: number) {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), milliseconds);
    return () => clearTimeout(timer);
  }, [value, milliseconds]);
  return settled;
}
