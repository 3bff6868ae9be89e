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
    setLineCount(Math.round(nativeEvent.layout.height / lineHeight));
  }
  return (
    <Touchable disabled={!isCut} accessibilityRole={isCut ? 'button' : undefined} onPress={() => setIsOpen(true)}>
      <BodyText color="contentDefault" numberOfLines={isMeasured ? undefined : LINES}>
        {isCut ? cutBody(body, lineCount) : body}
        {isCut && <Text color="contentLink">{` ${QVLocalisedString('marketBlurbs.readMore')}`}</Text>}
      </BodyText>
      {!isMeasured && (
        // Unseen, so that the card already has its height while the whole body is measured.
        <BodyText position="absolute" left={0} right={0} opacity={0} aria-hidden onLayout={measure}>
          {body}
        </BodyText>
      )}
    </Touchable>
  );
}
