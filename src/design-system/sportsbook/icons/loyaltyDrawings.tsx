import { useId } from 'react';
import Svg, { Circle, Defs, LinearGradient, Path, Rect, Stop, Text as SvgText, type SvgProps } from 'react-native-svg';
import { corePalette } from '#/config/theme/tokens/corePalette';

interface BulletProps extends Omit<SvgProps, 'width' | 'height'> {
  /** Radius and place of the dot, not the size of the drawing. */
  width?: number;
  height?: number;
}

/** The dot before a row of a list. */
export function Bullet({ width = 4, height = 4, fill = corePalette.coreNavyL4, ...props }: BulletProps) {
  return (
    <Svg width={8} height={8} viewBox="0 0 8 8" {...props}>
      <Circle cx={width} cy={height} r={width} fill={fill} />
    </Svg>
  );
}

/** The word-mark of the betting assistant. */
export function SvgZibAiHeader(props: SvgProps) {
  const gradientId = useId();
  return (
    <Svg width={73} height={12} viewBox="0 0 73 12" fill="none" {...props}>
      <Defs>
        <LinearGradient id={gradientId} x1={0} y1={0} x2={5.269} y2={25.82} gradientUnits="userSpaceOnUse">
          <Stop offset={0.13} stopColor="#0072EF" />
          <Stop offset={0.462} stopColor="#046BDC" />
          <Stop offset={1} stopColor="#00CA9A" />
        </LinearGradient>
      </Defs>
      <SvgText
        y={11}
        fill={`url(#${gradientId})`}
        fontFamily="Shentox-Bold"
        fontSize={14}
        fontWeight="700"
        textLength={73}
        lengthAdjust="spacingAndGlyphs"
      >
        ZIB AI
      </SvgText>
    </Svg>
  );
}

/** The sparkle of the VIP emblem. */
export function SvgVIPBadgeTwinkle(props: SvgProps) {
  return (
    <Svg width={18} height={19} viewBox="0 0 18 19" fill="none" {...props}>
      <Path
        d="M9 0C9.7 6.2 11.8 8.7 18 9.5C11.8 10.3 9.7 12.8 9 19C8.3 12.8 6.2 10.3 0 9.5C6.2 8.7 8.3 6.2 9 0z"
        fill={corePalette.coreWhite}
      />
    </Svg>
  );
}

/** The ground of the loyalty programme's banners. */
export function VelmoraBannerPrimaryBackground(props: SvgProps) {
  const gradientId = useId();
  return (
    <Svg width="100%" height="100%" testID="VelmoraBannerPrimaryBackground" {...props}>
      <Defs>
        <LinearGradient id={gradientId} x1="0" y1="0" x2="0" y2="1">
          <Stop offset={0} stopColor="#C46F54" />
          <Stop offset={0.899} stopColor="#C46F54" stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill="#00143B" />
      <Rect width="100%" height="100%" fill={`url(#${gradientId})`} />
    </Svg>
  );
}

export function VelmoraBannerSecondaryBackground({ width = '100%', height = '100%', ...props }: SvgProps) {
  const gradientId = useId();
  return (
    <Svg width={width} height={height} testID="VelmoraBannerSecondaryBackground" {...props}>
      <Defs>
        <LinearGradient id={gradientId} x1="100%" y1="34.15%" x2="0%" y2="65.85%">
          <Stop offset={0} stopColor="#0A2262" />
          <Stop offset={0.172} stopColor="#081E57" />
          <Stop offset={0.538} stopColor="#05143A" />
          <Stop offset={1} stopColor="#01030B" />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height="100%" fill={`url(#${gradientId})`} />
    </Svg>
  );
}
