const LONGEST_BLURB = 120;

export const needsCutting = ([first = '', ...others]: readonly string[]) =>
  first.length > LONGEST_BLURB || others.length > 0;

/** The first text, ending in exactly three dots when there is more to read. */
export function cutBlurb(blurbs: readonly string[]): string {
  const [first = ''] = blurbs;
  if (!needsCutting(blurbs)) return first;
  const start = first.slice(0, LONGEST_BLURB).trim();
  return start + (start.endsWith('.') ? '..' : '...');
}
