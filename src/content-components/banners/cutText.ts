import {
  ANNOUNCEMENTS_BODYTEXT_NUMBER_OF_LINES,
  ANNOUNCEMENTS_ELLIPSIS_OFFSET,
  ANNOUNCEMENTS_SEE_MORE_RESERVED_CHARS,
  ANNOUNCEMENTS_ZERO_INDEX,
} from './announcementLimits';

/** The text in at most `maxChars` characters; a longer one ends with an ellipsis, behind a whole word where it can. */
export function cutText(text: string, maxChars: number) {
  if (text.length <= maxChars) return text;
  const end = Math.max(ANNOUNCEMENTS_ZERO_INDEX, maxChars - ANNOUNCEMENTS_ELLIPSIS_OFFSET);
  const lastSpace = text.lastIndexOf(' ', end);
  return `${text.slice(ANNOUNCEMENTS_ZERO_INDEX, lastSpace > ANNOUNCEMENTS_ZERO_INDEX ? lastSpace : end).trimEnd()}…`;
}

/** The start of a body that takes `lineCount` lines when it is whole. */
export function cutBody(body: string, lineCount: number) {
  const fittingChars = Math.floor((body.length * ANNOUNCEMENTS_BODYTEXT_NUMBER_OF_LINES) / lineCount);
  return cutText(body, fittingChars - ANNOUNCEMENTS_SEE_MORE_RESERVED_CHARS);
}
