import { useEffect, useState } from 'react';
import { useTheme } from '../../talvora/TalvoraProvider';
import { breakpointQuery } from './breakpointQuery';
import { buildBreakpointRanges } from './buildBreakpointRanges';

const measure = () => ({ width: globalThis.innerWidth || 0, height: globalThis.innerHeight || 0 });

/** In pixels. */
function useBrowserWindowSize() {
  const [size, setSize] = useState(measure);

  useEffect(() => {
    const update = () => setSize(measure());
    update();
    const events = ['resize', 'orientationchange'];
    for (const event of events) window.addEventListener(event, update, { passive: true });
    return () => {
      for (const event of events) window.removeEventListener(event, update);
    };
  }, []);
  return size;
}

/** Which of the theme's ranges of widths the window is in. */
export function useBreakpoint() {
  const { breakpoints, breakpointNames } = useTheme();
  const { width } = useBrowserWindowSize();
  const hasRanges = !!breakpoints?.length && !!breakpointNames?.length;

  useEffect(() => {
    if (!hasRanges) console.warn('[useBreakpoint]: Missing or empty breakpoints or breakpointNames in theme.');
  }, [hasRanges, breakpoints, breakpointNames]);

  return breakpointQuery(hasRanges ? buildBreakpointRanges(breakpoints, breakpointNames) : [], width);
}
