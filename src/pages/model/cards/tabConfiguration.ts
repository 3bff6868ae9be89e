interface TabConfiguration {
  boldText?: boolean;
  /** An open coupon has no line under its header where its columns follow. */
  collapsedBottomBorderOnly?: boolean;
}

const byTab: Readonly<Record<string, TabConfiguration | undefined>> = {
  futures: { boldText: true, collapsedBottomBorderOnly: true },
};

/** How a tab shows the headers of its coupons. */
export const getTabConfiguration = (tabName = ''): TabConfiguration => byTab[tabName.toLowerCase()] ?? {};
