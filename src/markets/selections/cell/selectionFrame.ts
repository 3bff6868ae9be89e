import { isWeb } from '#/config/platform/platformChecks';
import { prefixNumberWithSign } from '#/config/text/handicaps';
import type { BoxStyleProps } from '#/design-system/sportsbook/styles/styleProps';

interface FrameInput {
  inlineBlock?: boolean;
  inlineRow?: boolean;
  direction: 'row' | 'column';
  centeredDisplay?: boolean;
  marketNameLabel?: string;
  compactDisplay?: boolean;
  isLocked?: boolean;
}

const stackedMarkets: readonly string[] = ['Set Betting', 'Set Winner', 'Total Match Games'];

/** The names of their runners are too long to stand beside a price. The market's line doesn't count: "... Games 22.5". */
export const stackSelectionNameVertically = (marketName: string) =>
  stackedMarkets.includes(marketName.replace(/\b\d{1,2}\.\d?$/, '').trim());

function compactPadding({ inlineBlock, compactDisplay, isLocked }: Omit<FrameInput, 'direction'>): BoxStyleProps {
  if (!inlineBlock || !compactDisplay || !isLocked) return {};
  return { paddingTop: isWeb ? 10 : 12, paddingBottom: isWeb ? 6 : 10 };
}

const centred: BoxStyleProps = { contentPosition: 'center', alignChildren: 'center' };

export function getSelectionTouchableStyles(input: FrameInput): BoxStyleProps {
  const { inlineBlock, inlineRow, direction, centeredDisplay, marketNameLabel = '' } = input;
  if (inlineBlock) {
    return {
      padding: 'small',
      direction: 'column',
      ...(centeredDisplay && { ...centred, paddingX: 'smaller' }),
      ...compactPadding(input),
    };
  }
  if (inlineRow) return { padding: 'small', direction: 'row', alignChildren: 'center' };
  return { ...centred, direction: stackSelectionNameVertically(marketNameLabel) ? 'column' : direction };
}

/** "O 45.5" for a side of a total, "+1.5" for a spread. */
export function buildHandicapString(handicap: number, overUnder: string | undefined): string {
  if (overUnder) return `${overUnder.charAt(0).toUpperCase()} ${handicap}`;
  return prefixNumberWithSign(handicap);
}
