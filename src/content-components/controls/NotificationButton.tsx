import type { ReactNode } from 'react';
import type { ColorToken } from '#/config/theme/tokens/themeTypes';
import type { RawColor } from '#/design-system/styles/ColorRGB';
import { BodyText, Box, Flex, Touchable } from '#/design-system/talvora';
import { Indicator } from '../chips/Indicator';

export const NotificationIntent = {
  ALERT: 'alert',
  IMPORTANT: 'important',
  POSITIVE: 'positive',
  INFO: 'info',
  NEUTRAL: 'neutral',
} as const;
export type NotificationIntent = (typeof NotificationIntent)[keyof typeof NotificationIntent];

interface NotificationButtonProps {
  notificationCount: number;
  text: string;
  secondaryText?: string;
  secondaryTextColor?: ColorToken | RawColor;
  onPress: () => void;
  iconComponent?: ReactNode;
  intent?: NotificationIntent;
}

interface CountColours {
  color: ColorToken;
  backgroundColor: ColorToken;
}

const countColours: Readonly<Record<NotificationIntent, CountColours>> = {
  alert: { color: 'coreBlack', backgroundColor: 'brandTertiaryDefault' },
  important: { color: 'coreWhite', backgroundColor: 'coreRed' },
  positive: { color: 'coreWhite', backgroundColor: 'coreGreen' },
  info: { color: 'coreWhite', backgroundColor: 'coreBlue' },
  neutral: { color: 'coreBlack', backgroundColor: 'coreWhite' },
};

/** A wide button for dark surfaces that tells how much waits behind it. */
export const NotificationButton = ({
  notificationCount,
  text,
  secondaryText,
  secondaryTextColor = 'coreWhite',
  onPress,
  iconComponent,
  intent = NotificationIntent.NEUTRAL,
}: NotificationButtonProps) => (
  <Touchable accessibilityRole="button" onPress={onPress}>
    <Flex
      align="center"
      gap={8}
      minHeight={54}
      px={11}
      py="space1"
      borderRadius={6}
      borderStyle="solid"
      borderTopWidth={1}
      borderColor="coreWhiteTint005"
      bg="coreWhiteTint010"
    >
      {notificationCount > 0 && (
        <Box position="absolute" top={-5} left={-5}>
          <Indicator count={notificationCount} size={16} {...countColours[intent]} />
        </Box>
      )}
      {iconComponent}
      <Box flexShrink={1}>
        <BodyText color="coreWhite" maxWidth={100}>
          {text}
        </BodyText>
        {!!secondaryText && (
          <BodyText size="sm" color={secondaryTextColor} testID="secondary-text">
            {secondaryText}
          </BodyText>
        )}
      </Box>
    </Flex>
  </Touchable>
);
