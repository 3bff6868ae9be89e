import { View } from '../layout/View';
import { enhanceWithStyleProps } from '../styles/enhanceWithStyleProps';

/** A card as wide as the screen: lines above and below it, none at its sides. */
export const FullBleedCard = enhanceWithStyleProps(View, {
  borderTopWidth: 1,
  borderTopColor: 'default',
  borderBottomWidth: 1,
  borderBottomColor: 'default',
});
