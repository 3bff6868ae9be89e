import { View } from 'react-native';
import LocalisedString from '#/config/copy/LocalisedString';
import { SportsbookSGP, SportsbookSGPPlus } from '#/design-system/talvora/icon/sportsbookIcons';
import { getSgpIconTestId, getSgpPlusIconTestId } from './testIds';

const HEIGHT = 17;

const logos = {
  SGP: {
    Logo: SportsbookSGP,
    width: 34,
    label: 'betslip.event.status.sgpTagTitle',
    getTestId: getSgpIconTestId,
  },
  sgmMultiples: {
    Logo: SportsbookSGPPlus,
    width: 47,
    label: 'betslip.event.status.sgpMultiTagTitle',
    getTestId: getSgpPlusIconTestId,
  },
} as const;

/** Whether the kind of bet has a logo, which takes a space beside it. */
export const hasIcon = (betType: string): betType is keyof typeof logos => Object.hasOwn(logos, betType);

/** Marks a parlay within one game, or one of several such parlays. */
export function SGPMultiBetIcon({ betType, testIDPrefix }: { betType: string; testIDPrefix?: string }) {
  if (!hasIcon(betType)) return null;
  const { Logo, width, label, getTestId } = logos[betType];
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={LocalisedString(label)}
      testID={getTestId(testIDPrefix)}
    >
      <Logo width={width} height={HEIGHT} />
    </View>
  );
}
