import { useEffect, useState } from 'react';

/** The time, second by second. */
export function useCurrentDate(): Date {
  const [date, setDate] = useState(() => new Date());
  useEffect(() => {
    const timer = setInterval(() => setDate(new Date()), 1000);
    return () => clearInterval(timer);
  }, []);
  return date;
}
