/**
 * Builds the sentence that a screen reader speaks for a selection. All parts go into one copy
 * template, missing ones as empty texts, and the commas that these leave behind are tidied at the
 * end.
 */
interface SpokenRunner {
  invalid?: boolean;
  suspended?: boolean;
  runnerName: string;
  marketName?: string;
  currentStats?: number | string;
  runnerDisplayCurrentOdds?: string;
  eventName?: string;
  betSlipTime?: string;
}

/** "A. Player - Passing Yards" counts passing yards. */
export const getStatTypeFromMarket = (marketName: string | undefined): string | undefined =>
  marketName?.split(' - ')[1]?.toLowerCase();

/** A selection in one spoken sentence. */
export function getRunnerDetailsAccessibilityLabel(runner: SpokenRunner): string {
  const { invalid, suspended, runnerName, marketName = '', currentStats, eventName = '', betSlipTime = '' } = runner;
  const statType = getStatTypeFromMarket(marketName);
  // Only undefined counts as missing, so a count of 0 is spoken: "A. Player - Passing Yards" gives
  // "passing yards: 0".
  const stats = currentStats !== undefined && statType && `${statType}: ${currentStats}`;
  // Takes effect only when invalid is set; suspended then picks the wording.
  const state = suspended ? 'betSlipContainer.runnerDetails.suspended' : 'betSlipContainer.runnerDetails.closed';
  // A result such as "Name, , , +150" becomes "Name, +150" by the first replace; the second strips
  // commas and spaces from both ends.
  return QVLocalisedString('betSlipContainer.straights.accessibility.selection', {
    invalid: invalid ? QVLocalisedString(state) : '',
    runnerName,
    marketName,
    playerProps: stats
      ? QVLocalisedString('betSlipContainer.straights.accessibility.playerProps', { playerProps: stats })
      : '',
    odds: runner.runnerDisplayCurrentOdds ?? '',
    eventName,
    dateTime: betSlipTime,
  })
    .replace(/(, )+/g, ', ')
    .replace(/^[\s,]+|[\s,]+$/g, '');
}
