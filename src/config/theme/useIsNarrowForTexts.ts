import { useWindowDimensions } from 'react-native';
import { textScale } from './textScale';

const NARROW_PHONE = 375;

/** The screen's width for texts of the customer's size: below 1 it is narrow. */
export const useRoomForTexts = () => useWindowDimensions().width / textScale / NARROW_PHONE;

export const useIsNarrowForTexts = () => useRoomForTexts() < 1;
