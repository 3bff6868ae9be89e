/*
 * A `View` with a thin, slightly rounded outline as style defaults.
 */
import { View } from '../layout/View';
import { enhanceWithStyleProps } from '../styles/enhanceWithStyleProps';

export const Card = enhanceWithStyleProps(View, { borderRadius: 2, borderWidth: 1, borderColor: 'default' });
