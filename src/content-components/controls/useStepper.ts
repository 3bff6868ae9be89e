import { useState } from 'react';

interface StepperOptions<Value> {
  /** Gets the value that the customer has stepped to. */
  onChange: (value: Value) => void;
  disabled?: boolean;
  values: readonly Value[];
  startIndex: number;
}

/** Steps through a list of values, which may change meanwhile, from one end to the other. */
export function useStepper<Value>({ onChange, disabled = false, values, startIndex }: StepperOptions<Value>) {
  const [position, setPosition] = useState(startIndex);
  const last = values.length - 1;
  const index = Math.max(0, Math.min(position, last));

  function stepTo(next: number) {
    const value = values[next];
    if (disabled || value === undefined) return;
    setPosition(next);
    onChange(value);
  }
  return {
    currentValue: values[index],
    isMinusDisabled: disabled || index === 0,
    isPlusDisabled: disabled || index >= last,
    handleMinusPressed: () => stepTo(index - 1),
    handlePlusPressed: () => stepTo(index + 1),
  };
}
