import { Dimensions } from 'react-native';
import { roomForText } from '#/config/theme/textScale';

/** On the narrowest phones three columns leave a little more to the names beside them. */
const NARROWEST_PHONE = 330;
const { width, height } = Dimensions.get('window');

/** In layout units. Grids, headers and loading shapes take their columns and rows from these. */
export const ODDS_BUTTON_DEFAULT_WIDTH = Math.min(width, height) > NARROWEST_PHONE ? 60 : 56;
export const ODDS_BUTTON_DEFAULT_HEIGHT = roomForText(44);
export const DEFAULT_LOCK_SIZE = 17;
