import { useState } from 'react';

interface ValueSource<Value> {
  /** Given by a caller that keeps the value itself; anything but `undefined` counts, also null. */
  value?: Value;
  /** The first value otherwise; without one the empty text. */
  defaultValue?: Value;
  onChange?: (value: Value) => void;
}

/** A component's value, whoever keeps it: the value, its setter and whether the caller keeps it. */
export function useUncontrolled<Value>({ value, defaultValue = '' as Value, onChange }: ValueSource<Value>) {
  const [ownValue, setOwnValue] = useState(defaultValue);
  const isControlled = value !== undefined;

  function setValue(newValue: Value) {
    if (!isControlled) setOwnValue(() => newValue);
    onChange?.(newValue);
  }
  return [isControlled ? value : ownValue, setValue, isControlled] as const;
}
