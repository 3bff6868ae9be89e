/**
 * Builds the test ids of the odds components, so that their spelling is kept in one place.
 */
export const getOddsChangeIconTestId = (oddsChange: string) => `oddsChangeIcon-${oddsChange}`;

export const getBoostedOddsTestIds = (prefix = '') => ({
  beforeOddsTestID: `${prefix}-boosted-odds-before`,
  afterOddsTestID: `${prefix}-boosted-odds-after`,
  containerBoostedOddsTestID: `${prefix}-container-boosted-odds`,
});
/**
 * Takes no prefix, so several bolts on one screen share it.
 */
export const liveProfitBoostedIconTestId = 'live-profit-boosted-icon';

/**
 * Without a prefix the hyphen stays in front: -sgp-icon.
 */
export const getSgpIconTestId = (prefix = '') => `${prefix}-sgp-icon`;
export const getSgpPlusIconTestId = (prefix = '') => `${prefix}-sgp-plus-icon`;
