/** "Moneyline (ACTION)" for a baseball bet whose pitcher the customer has chosen. */
export const getMarketLine = (marketName: string, pitcher: string | undefined) =>
  pitcher ? `${marketName} (${pitcher.toUpperCase()})`.trim() : marketName;
