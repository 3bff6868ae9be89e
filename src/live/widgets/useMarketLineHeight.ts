import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { DEFAULT_ROW_HEIGHT } from '#/markets/model/layout/layoutKinds';

/** Of a market with its prices, among those on one player. It grows with the customer's texts. */
export const useMarketLineHeight = () => DEFAULT_ROW_HEIGHT + useStyleTheme().spacing.siblingSpace;
