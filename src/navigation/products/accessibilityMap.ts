import type { MultiProductHeaderItem } from '#/config/staticConfig/siteDataTypes';

/** Names that a screen reader would run together, by product id. */
const accessibilityMap: Readonly<Record<string, string>> = { Jostara: 'Jo stara' };

export const spokenNameOf = ({ productId, title }: MultiProductHeaderItem) => accessibilityMap[productId] ?? title;
