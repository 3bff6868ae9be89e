import { useEffect } from 'react';
import type { ViewStyle } from 'react-native';
import Animated, { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import type { TransferSettings } from '#/config/staticConfig/siteDataTypes';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

const TRANSFER_PROGRESS_HEIGHT = 6;
const TRANSFER_PROGRESS_BORDER = 1;
const ICON_SIZE = 24;

/** Runs out within the time that the transfer takes. The way back may follow at once: its bar is full again. */
function TransferProgressBar({ transfer }: { transfer: TransferSettings }) {
  const { backgroundColors } = useStyleTheme();
  const rest = useSharedValue(100);
  useEffect(() => {
    rest.set(100);
    rest.set(withTiming(0, { duration: transfer.holdForMs ?? 0, easing: Easing.linear }));
  }, [rest, transfer]);
  const width = useAnimatedStyle(() => ({ width: `${rest.get()}%` }), [rest]);
  return (
    <Animated.View
      style={[
        { height: TRANSFER_PROGRESS_HEIGHT - 2 * TRANSFER_PROGRESS_BORDER },
        width,
        { backgroundColor: backgroundColors.primary },
      ]}
    />
  );
}

interface TransferBannerProps {
  transferSettings: TransferSettings | undefined;
  /** Where it lies over the page. */
  customStyles?: Pick<ViewStyle, 'top' | 'left' | 'right'>;
}

/** Tells the customer, over the page, which of the two products comes next. */
export function TransferBanner({ transferSettings, customStyles }: TransferBannerProps) {
  if (!transferSettings) return null;
  const { icons = [], footerBody } = transferSettings;
  return (
    <Column
      absolute
      top="small"
      left="small"
      right="small"
      style={customStyles}
      zIndex={1}
      minHeight={100}
      padding="base"
      gap="base"
      contentPosition="center"
      backgroundColor="modal"
      borderWidth={1}
      borderColor="default"
      borderRadius="default"
      aria-live="polite"
      accessibilityLabel={QVLocalisedString('accessibility.transferBanner')}
    >
      <Row alignChildren="center" gap="siblingSpace">
        {icons.map((icon) => (
          <Image key={icon['url@1x']} imageEntity={icon} style={{ width: ICON_SIZE, height: ICON_SIZE }} />
        ))}
        <Text fontSize="smallcopy" shrink>
          {footerBody}
        </Text>
      </Row>
      <Column
        height={TRANSFER_PROGRESS_HEIGHT}
        borderRadius={5}
        borderWidth={TRANSFER_PROGRESS_BORDER}
        borderColor="default"
        style={{ overflow: 'hidden' }}
      >
        <TransferProgressBar transfer={transferSettings} />
      </Column>
    </Column>
  );
}
