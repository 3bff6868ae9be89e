import { useWindowDimensions } from 'react-native';

/** The content spans the whole window. */
export function useCalculateMainContentSizes() {
  const { width } = useWindowDimensions();
  return { width, rightMargin: 0, leftMargin: 0, betslipRightMargin: 0 };
}
