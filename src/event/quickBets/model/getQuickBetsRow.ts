/*
 * Turns one market into the rows that the list draws for it. The selections are cut first,
 * getQuickBetsMarket makes rows of what is left, and the spacers and the button that rowFeatures
 * asks for go around them.
 */
import type { QuickBetsMarket } from '#/services/documents/live/quickBets';
import { getQuickBetsMarket } from './getQuickBetsMarket';
import type { RowFeatures } from './getRowFeatures';
import { RowType, TEMPLATES_TO_ALLOW_SHOW_MORE_TOGGLE } from './quickBetsVocabulary';
import type { PlainRow, QuickBetsRow, ShowMoreRow } from './rowRecords';
import { SHOW_MORE_SIZE, SPACER_SIZE } from './rowSizes';

interface QuickBetsRowRequest {
  market: QuickBetsMarket;
  isShowMoreSelectionsExpanded: boolean;
  toggleShowMoreSelections: () => void;
  rowFeatures?: RowFeatures;
}

/** All rows of one market, with the space around it. */
export function getQuickBetsRow({
  market,
  isShowMoreSelectionsExpanded,
  toggleShowMoreSelections,
  rowFeatures,
}: QuickBetsRowRequest): QuickBetsRow[] {
  const { key, type, selections, displayLimit } = market;
  // Expanding undoes the cut. With a displayLimit of 3 and 5 selections, 3 are passed on; without
  // a displayLimit, slice keeps all of them.
  const isCut = TEMPLATES_TO_ALLOW_SHOW_MORE_TOGGLE.includes(type) && !isShowMoreSelectionsExpanded;
  const rows = getQuickBetsMarket(market, isCut ? selections.slice(0, displayLimit) : selections, rowFeatures);
  if (rows.length === 0) return [];

  // The ending keeps the keys of the two spacers apart, from each other and from the button, which
  // has the bare market key.
  const spacer = (ending: string): PlainRow => ({
    type: RowType.Spacer,
    key: `${key}-${ending}`,
    size: SPACER_SIZE,
    market,
  });
  const showMore: ShowMoreRow = {
    type: RowType.ShowMoreLessButton,
    key,
    size: SHOW_MORE_SIZE,
    market,
    isShowMoreSelectionsExpanded,
    toggleExpanded: toggleShowMoreSelections,
  };
  return [
    ...(rowFeatures?.hasTopSpacer ? [spacer('topspacer')] : []),
    ...rows,
    ...(rowFeatures?.hasShowMoreButton ? [showMore] : []),
    ...(rowFeatures?.hasBottomSpacer ? [spacer('spacer')] : []),
  ];
}
