/*
 * Draws one button of the sheet: a round icon above a single line of text, in a cell a quarter of
 * the row wide. It keeps no state: whoever renders it passes the outcome of a press back in as
 * `successAction` or `errorAction`, and these two pick the colours. `CopyIcon` does that and
 * changes the label as well, while the buttons for other apps stay plain.
 */
import type { ReactNode } from 'react';
import type { CopyKey } from '#/config/copy/QVLocalisedString';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { colorRGB } from '#/design-system/styles/ColorRGB';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { BodyText, Flex, Touchable, useTheme } from '#/design-system/talvora';
import { ICON_HEIGHT, ICON_MAX_WIDTH, ICON_WIDTH } from '../shareVocabulary';

interface ShareIconProps {
  icon: IconName;
  /**
   * A key of the copy, not finished text: it is looked up on each render, so passing another key
   * is enough to show news in its place.
   */
  label: CopyKey;
  /** Otherwise the label is the name of where the press leads. */
  accessibilityLabel?: CopyKey;
  onInteraction: () => void;
  /**
   * Wins over `errorAction` if both are set.
   */
  successAction?: boolean;
  errorAction?: boolean;
}

/**
 * Names of theme colours, in the order circle, drawing, text. `ShareIcon` takes them apart by
 * position, so a new entry must keep to it.
 */
const palettes = {
  success: ['systemPositiveBackgroundSubtle', 'systemPositiveContentAccent', 'systemPositiveContentAccent'],
  error: ['systemImportantBackgroundSubtle', 'systemImportantContentAccent', 'systemImportantContentAccent'],
  plain: ['systemNeutralBackgroundSubtle', 'systemNeutralContentOnSubtle', 'contentDefault'],
} as const;

/** The frame of one way to share: four make a row, however they are called. */
export const IconWrapper = ({ children }: { children: ReactNode }) => (
  <Flex
    flexDirection="column"
    alignItems="center"
    width="25%"
    minWidth={ICON_WIDTH}
    minHeight={ICON_HEIGHT}
    paddingBottom={12}
  >
    {children}
  </Flex>
);

/** A way to share. After a press it can show for a while how that went. */
export function ShareIcon({
  icon,
  label,
  accessibilityLabel,
  onInteraction,
  successAction = false,
  errorAction = false,
}: ShareIconProps) {
  const { colors } = useTheme();
  // With `errorAction` alone the entry is "error", and the circle gets
  // systemImportantBackgroundSubtle; with neither it is "plain".
  const [circle, drawing, text] = palettes[successAction ? 'success' : errorAction ? 'error' : 'plain'];
  // Used twice: below the circle and, without an `accessibilityLabel`, as the `platform` within
  // the general spoken label.
  const name = QVLocalisedString(label);
  return (
    <IconWrapper>
      <Touchable
        accessibilityRole="button"
        accessibilityLabel={
          accessibilityLabel
            ? QVLocalisedString(accessibilityLabel)
            : QVLocalisedString('shareBet.shareButtons.accessibilityLabel', { platform: name })
        }
        alignItems="center"
        gap="space2"
        onPress={onInteraction}
      >
        <Flex
          width={52}
          height={52}
          borderRadius={26}
          backgroundColor={circle}
          alignItems="center"
          justifyContent="center"
        >
          <Icon name={icon} size={24} fill={colorRGB(colors[drawing])} />
        </Flex>
        <BodyText
          size="md"
          color={text}
          textAlign="center"
          numberOfLines={1}
          ellipsizeMode="clip"
          minWidth={ICON_WIDTH}
          maxWidth={ICON_MAX_WIDTH}
        >
          {name}
        </BodyText>
      </Touchable>
    </IconWrapper>
  );
}
