/** "Player to get..." with "Points" reads "Player to get points". */
export const getCardGroupTitleAccessibilityLabel = (groupTitle = '', cardTitle = '') =>
  `${groupTitle.replace('...', '').trim()} ${cardTitle.toLowerCase()}`;
