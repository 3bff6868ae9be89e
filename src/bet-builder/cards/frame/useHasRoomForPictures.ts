import { useWindowDimensions } from 'react-native';
import { textScale } from '#/config/theme/textScale';

/** On a narrower screen, for its texts, a picture beside a name would leave no room for all of it. */
const NARROWEST = 300;

export const useHasRoomForPictures = (narrowest = NARROWEST): boolean =>
  useWindowDimensions().width / textScale >= narrowest;
