import { capitalise } from '#/config/text/displayWords';

/** A title around the line that it names; the line stands out. */
export interface TitleWithLine {
  prefix: string;
  parsedLine?: string;
  suffix?: string;
}

export const readTitle = ({ prefix, parsedLine = '', suffix = '' }: TitleWithLine) => prefix + parsedLine + suffix;

const LINE_PLACE = '${}';
const NO_LINE = '--';

const toLine = (line: number | string | undefined) => (Number(line) ? String(line) : undefined);
const upperFirst = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

export const hasLinePlace = (title: string) => title.includes(LINE_PLACE);

/** "points ${}" of the earlier cards names the place of the line. */
export function fillLinePlace(title: string, line: number | string | undefined): TitleWithLine {
  const [prefix = '', ...rest] = title.split(LINE_PLACE);
  if (rest.length === 0) return { prefix: upperFirst(title) };
  return { prefix: upperFirst(prefix), parsedLine: toLine(line) ?? NO_LINE, suffix: rest.join(LINE_PLACE) };
}

/** "Over 24.5 points" of the content service holds the line that it was made for: the chosen one takes its place. */
export function replaceLine(title: string, line: number | string | undefined): TitleWithLine {
  const chosen = toLine(line);
  const place = (chosen ? /\d+(\.\d+)?|--/ : /--/).exec(title);
  if (!place) return { prefix: capitalise(title) + (chosen ? ' ' : ''), parsedLine: chosen };
  return {
    prefix: capitalise(title.slice(0, place.index)),
    parsedLine: chosen ?? NO_LINE,
    suffix: title.slice(place.index + place[0].length),
  };
}
