/*
 * Draws a text whole, measures it and cuts it if it takes more lines than allowed. The text and
 * its limit form the key of the inner component, so a change of either discards the old result and
 * starts over.
 */
import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { textScale } from '#/config/theme/textScale';
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import { BodyText, Box, Flex, Touchable } from '#/design-system/talvora';
import { useTheme } from '#/design-system/talvora/TalvoraProvider';
import { Icon, type IconProps } from '../theme/Icon';

interface LongTextProps {
  text: string;
  /** A longer text is cut there, and a press on it runs `onClick`. */
  numberOfLines?: number;
  onClick?: () => void;
  /** Follows a text that was cut. */
  iconProps?: IconProps;
}

/** Another text has to be measured anew. */
export const LongText = (props: LongTextProps) => (
  <MeasuredText key={`${props.numberOfLines} ${props.text}`} {...props} />
);

function MeasuredText({ text, numberOfLines = Infinity, onClick, iconProps }: LongTextProps) {
  // The measured height includes the text scale, so the line has to as well: at scale 2, two lines
  // would otherwise count as four.
  const lineHeight = useTheme().lineHeights.bodySmallRegular * textScale;
  // Goes from false to true and not back: the cut text measures as fitting, and undoing the cut on
  // that would start a loop.
  const [isCut, setIsCut] = useState(false);
  const canOpen = isCut && onClick !== undefined;

  function measure({ nativeEvent }: LayoutChangeEvent) {
    // Rounding absorbs fractions of a pixel: a height of 61 with lines of 20 gives 3. The default
    // limit, Infinity, is not exceeded by any height.
    if (Math.round(nativeEvent.layout.height / lineHeight) > numberOfLines) setIsCut(true);
  }
  // The limit is withheld until the cut is decided, as a limited text would not show its full
  // height.
  return (
    <Touchable
      disabled={!canOpen}
      onPress={onClick}
      accessibilityRole={canOpen ? 'button' : undefined}
      hitSlop={touchSlop(lineHeight)}
      testID="LongText-Pressable"
    >
      <Flex pl="space025" align="center" gap="space1">
        <BodyText
          size="sm"
          color="contentDefault"
          numberOfLines={isCut ? numberOfLines : undefined}
          flexShrink={1}
          onLayout={measure}
          testID={`longText-${text}`}
        >
          {text}
        </BodyText>
        {isCut && iconProps && (
          <Box testID={`InfoIconContainer-${text}`}>
            <Icon {...iconProps} />
          </Box>
        )}
      </Flex>
    </Touchable>
  );
}
