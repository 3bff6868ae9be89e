interface LabelImages {
  iconProps?: { src?: unknown };
  multiImageIconProps?: { playerImageUrl?: string; additionalContent?: unknown };
}
interface MarketLabelRow {
  marketLabelProps?: LabelImages;
}

interface DocumentMarketLayout {
  label?: string;
  /** The rows that show before the customer asks for all. */
  runnersToDisplay?: number;
  marketGrid: readonly unknown[];
  marketRows: readonly MarketLabelRow[];
}

interface FullMarketModal<Layout> {
  label: string;
  markets: Omit<Layout, 'runnersToDisplay'>;
}

/** Cuts a long layout to its first rows and adds the way to all of them. */
export function formatMarketLayoutToIncludeFullMarketModal<Layout extends DocumentMarketLayout>(
  layout: Layout,
): Layout & { fullMarketModal?: FullMarketModal<Layout> } {
  const { runnersToDisplay, ...markets } = layout;
  if (!runnersToDisplay) return layout;
  return {
    ...layout,
    marketGrid: layout.marketGrid.slice(0, runnersToDisplay),
    marketRows: layout.marketRows.slice(0, runnersToDisplay),
    fullMarketModal: { label: layout.label || QVLocalisedString('betSlipContainer.fastBet.seeAll'), markets },
  };
}

/** The same rows without pictures, whose places stay. */
export const removeMarketImages = <Row extends MarketLabelRow>(rows: readonly Row[]): Row[] =>
  rows.map((row) => {
    const { iconProps, multiImageIconProps, ...label } = row.marketLabelProps ?? {};
    const { additionalContent: _additionalContent, ...images } = multiImageIconProps ?? {};
    return {
      ...row,
      marketLabelProps: {
        ...label,
        ...(iconProps && { iconProps: { ...iconProps, src: '' } }),
        ...(multiImageIconProps && { multiImageIconProps: { ...images, playerImageUrl: '' } }),
      },
    };
  });
