import { type ReactNode, useState } from 'react';

type HeldProps<Value> = {
  start: Value;
  children: (value: Value, setValue: (value: Value) => void) => ReactNode;
};

/** Keeps the value of a control while its story is shown. */
export function Held<Value>({ start, children }: HeldProps<Value>) {
  const [value, setValue] = useState(start);
  return children(value, setValue);
}
