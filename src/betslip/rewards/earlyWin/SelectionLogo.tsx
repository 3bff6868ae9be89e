import { Image } from '#/design-system/sportsbook/images/Image';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import { Text } from '#/design-system/sportsbook/text/Text';

const SIZE = 36;
const LOGO_SIZE = 32;

/** The emblem of a side or the picture of a player; without one, their short name. */
export const SelectionLogo = ({ logo, shortName }: { logo?: string; shortName: string }) => (
  <Circle size={SIZE} borderWidth={1} borderColor="default" backgroundColor="content" accessibilityHideChildren>
    {logo ? (
      <Image src={logo} resizeMode="contain" style={{ width: LOGO_SIZE, height: LOGO_SIZE, borderRadius: SIZE / 2 }} />
    ) : (
      <Text fontSize="tinycopy" fontVariation="bold">
        {shortName}
      </Text>
    )}
  </Circle>
);
