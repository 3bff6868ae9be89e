interface TabConfiguration {
  boldText?: boolean;
  topBorder?: boolean;
  collapsedBottomBorderOnly?: boolean;
  /** How many games a closed coupon holds. */
  displayNumberOfGames?: boolean;
  /** A gap after each coupon. */
  spaceBetween?: boolean;
  /** `false` leaves a card's title out. */
  showCardHeader?: boolean;
}

const usual: TabConfiguration = { displayNumberOfGames: true };
/** Tabs of one long list each, which needs no titles above its parts. */
const byTab: Readonly<Record<string, TabConfiguration | undefined>> = {
  futures: { boldText: true, collapsedBottomBorderOnly: true, displayNumberOfGames: true },
};

export const getTabConfiguration = (tabName = ''): TabConfiguration => byTab[tabName.toLowerCase()] ?? usual;
