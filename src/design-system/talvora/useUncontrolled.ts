import { useState } from 'react';

interface ValueSource<Value> {
  /** Given by a caller that keeps the value itself; anything but `undefined` counts, also null. */
  value?: Value;
  /** The first value otherwise; without one the empty text. */
  defaultValue?: Value;
  onChange?: (value: Value) => void;
}

/** A component's value, whoever keeps it: the value, its setter and whether the caller keeps it. */
export function useUncontrolled<Value>({
  value,
  defaultValue = '' as Value,
  onChange = () => undefined,
}: ValueSource<Value>) {
  const [ownValue, setOwnValue] = useState(defaultValue);
  if (value !== undefined) return [value, onChange, true] as const;

  function setValue(newValue: Value) {
    setOwnValue(() => newValue);
    onChange(newValue);
  }
  return [ownValue, setValue, false] as const;
}
