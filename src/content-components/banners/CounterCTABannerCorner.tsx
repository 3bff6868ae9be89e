import Svg, { Path } from 'react-native-svg';
import { CounterCTABannerVariant, HEIGHT } from './counterCTABannerVariant';

/** A folded corner: at the bottom left, at the head of a section at the top left. */
export const CounterCTABannerCorner = ({ variant }: { variant: CounterCTABannerVariant }) => (
  <Svg
    width={HEIGHT}
    height={HEIGHT}
    viewBox="0 0 48 48"
    style={{ transform: [{ rotate: variant === CounterCTABannerVariant.DEFAULT ? '0deg' : '90deg' }] }}
    aria-hidden
  >
    <Path d="M0 0v48h48z" fill="#FFDC2E" />
    <Path d="M0 32v16h16z" fill="#EAC300" />
  </Svg>
);
