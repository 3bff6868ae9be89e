import { fittingNameSize, fittingSizeBesidePrices } from './fittingNameSize';
import type { RunnerDetails } from './runnerDetails';
import { getScoresWidth } from '../scoreboards/homeAndLive/ScoreList';

const ICON_WIDTH = 40;
const PLAYER_WIDTH = 64;
/** A narrow letter's part of a plain one. */
const NARROW_LETTER = 0.86;
const BOLD_LETTER = 1.1;

function widthBesideName({ marketLabelProps, scoreList }: RunnerDetails, currentScoreWidth: number) {
  const { iconProps, multiImageIconProps } = marketLabelProps;
  const picture = iconProps?.src ? ICON_WIDTH : 0;
  const player = multiImageIconProps?.playerImageUrl ? PLAYER_WIDTH : 0;
  return Math.max(picture, player) + getScoresWidth(scoreList, currentScoreWidth);
}

/** The type in which all names of a market fit beside its odds. `width` is the room for a whole row, in points. */
export function getNameSize(runners: readonly RunnerDetails[], width: number, currentScoreWidth: number) {
  const taken = Math.max(0, ...runners.map((runner) => widthBesideName(runner, currentScoreWidth)));
  const hasSecondLine = runners.some(({ marketLabelProps }) => marketLabelProps.subText);
  const names = runners.map(({ marketLabelProps }) => marketLabelProps.label);
  const isBold = runners.some(({ marketLabelProps }) => marketLabelProps.textVariant === 'bold');
  const room = (width - taken) / (isBold ? BOLD_LETTER : 1);
  return hasSecondLine ? fittingNameSize(names, room / NARROW_LETTER, 1) : fittingSizeBesidePrices(names, room);
}
