import { useWindowDimensions } from 'react-native';
import { textScale } from './textScale';

const NARROW_PHONE = 375;

/** Whether the screen is narrow for texts of the customer's size. */
export const useIsNarrowForTexts = () => useWindowDimensions().width / textScale < NARROW_PHONE;
