import type { PlayerCardMarket } from '#/services/documents/live/playerProps';
import { getRunnerId } from '#/store/core/getRunnerId';
import type { RunnerInfos } from '#/store/prices/runnerInfo';

/** The market's line. */
export const HandicapPlaceholder = '{HANDICAP}';
/** "s" beside a line above one. */
export const HandicapPluralizationPlaceholder = '{HANDICAP_PLURALIZATION}';
/** "[under|over]": a word for lines up to 0, another for those above. */
export const OptionsRegex = /\[(.*?)\]/g;

/** A title with the market's present line in it; empty until the line is known. */
export function getMarketTitle({ title = '', selections = [] }: PlayerCardMarket, runnerInfos: RunnerInfos): string {
  if (!title.includes(HandicapPlaceholder)) return title;
  const [first] = selections;
  const runner = first && runnerInfos[getRunnerId(first)];
  if (!runner) return '';
  const line = runner.handicap ?? 0;
  const [options] = [...title.matchAll(OptionsRegex)];
  const [below = '', above = ''] = options?.[1]?.split('|') ?? [];
  // Words say on which side of the line the selection is, so the line needs no sign.
  const withWords = options
    ? title.replace(OptionsRegex, () => (line > 0 ? above : below)).replace(HandicapPlaceholder, String(Math.abs(line)))
    : title;
  return withWords
    .replace(HandicapPlaceholder, line === 0 ? '' : String(line))
    .replace(HandicapPluralizationPlaceholder, Math.abs(line) > 1 ? 's' : '');
}
