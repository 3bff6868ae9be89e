/** For pages around the sportsbook, which have the app's frame and ask for no log-in of their own. */
export const sportsbookPageConfig = (region: string) =>
  ({
    appDomain: { product: 'sportsbook', region: region.toLowerCase() },
    authMode: { id: 'silent' },
    partialUserAgent: 'Mobile',
    scrollEnabled: true,
    showHeader: false,
    showFooter: false,
    showDepositFooter: false,
    showNavigationButtons: false,
  }) as const;
