import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { BodyText, Text, Touchable } from '#/design-system/talvora';
import { useExtendedTheme } from '../theme/useExtendedTheme';
import { ANNOUNCEMENTS_BODYTEXT_NUMBER_OF_LINES as LINES } from './announcementLimits';
import { cutBody } from './cutText';

/** A long body opens with a press. */
export function AnnouncementBody({ body }: { body: string }) {
  const { bodyMediumRegular: lineHeight } = useExtendedTheme().lineHeights;
  const [lineCount, setLineCount] = useState<number>();
  const [isOpen, setIsOpen] = useState(false);
  const isMeasured = lineCount !== undefined;
  const isCut = isMeasured && lineCount > LINES && !isOpen;

  function measure({ nativeEvent }: LayoutChangeEvent) {
    if (!isMeasured) setLineCount(Math.round(nativeEvent.layout.height / lineHeight));
  }
  return (
    <Touchable
      disabled={!isCut}
      accessibilityRole={isCut ? 'button' : undefined}
      // The card is as high while its body is measured as it will be.
      maxHeight={isMeasured ? undefined : LINES * lineHeight}
      overflow="hidden"
      onPress={() => setIsOpen(true)}
    >
      <BodyText color="contentDefault" flexShrink={0} onLayout={measure}>
        {isCut ? cutBody(body, lineCount) : body}
        {isCut && <Text color="contentLink">{` ${QVLocalisedString('marketBlurbs.readMore')}`}</Text>}
      </BodyText>
    </Touchable>
  );
}
