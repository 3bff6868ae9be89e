import { useEffect, useState } from 'react';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';

/** What the customer can have read by now: something new fades in where the former has faded out. */
export function useOnShow<Value>(value: Value): Value {
  const { fadeOutIn } = useStyleTheme().animation.default.timing;
  const [shown, setShown] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setShown(value), 2 * fadeOutIn);
    return () => clearTimeout(timer);
  }, [value, fadeOutIn]);
  return shown;
}
