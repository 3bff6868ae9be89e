import { useEffect } from 'react';
import { useTheme } from '../../talvora/TalvoraProvider';
import { breakpointQuery } from './breakpointQuery';
import { buildBreakpointRanges } from './buildBreakpointRanges';
import { useBrowserWindowSize } from './useBrowserWindowSize';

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
