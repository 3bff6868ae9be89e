import { useEffect, useState } from 'react';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';

/** In ms: something new fades in where the former has faded out. */
export const useReadingTime = () => 2 * useStyleTheme().animation.default.timing.fadeOutIn;

/** What the customer can have read by now. */
export function useOnShow<Value>(value: Value): Value {
  const readingTime = useReadingTime();
  const [shown, setShown] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setShown(value), readingTime);
    return () => clearTimeout(timer);
  }, [value, readingTime]);
  return shown;
}
