import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { textScale } from '#/config/theme/textScale';
import { BodyText, Box, Button, Card, HeaderText, Text, Touchable } from '#/design-system/talvora';
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import { useExtendedTheme } from '../theme/useExtendedTheme';
import {
  ANNOUNCEMENTS_BODYTEXT_NUMBER_OF_LINES as LINES,
  ANNOUNCEMENTS_BUTTON_HEIGHT,
  ANNOUNCEMENTS_BUTTON_WIDTH,
  ANNOUNCEMENTS_MAX_BUTTON_LABEL_CHARS,
  ANNOUNCEMENTS_MAX_CARD_WIDTH,
} from './announcementLimits';
import { cutBody, cutText } from './cutText';

/** A long body opens with a press. */
function AnnouncementBody({ body }: { body: string }) {
  const lineHeight = useExtendedTheme().lineHeights.bodyMediumRegular * textScale;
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

interface AnnouncementsProps {
  title?: string;
  body?: string;
  hasButton?: boolean;
  buttonText?: string;
  buttonColorVariant?: 'bold' | 'subtle';
  onInteraction: () => void;
}

/** News on a page, with a way to what they are about. */
export const Announcements = ({
  title,
  body,
  hasButton = false,
  buttonText,
  buttonColorVariant = 'bold',
  onInteraction,
}: AnnouncementsProps) => (
  <Box width="100%" maxWidth={ANNOUNCEMENTS_MAX_CARD_WIDTH} px="space4">
    <Card p="space4" gap="space2">
      {!!title && (
        <HeaderText color="contentStrong" accessibilityRole="header">
          {title}
        </HeaderText>
      )}
      {!!body && <AnnouncementBody key={body} body={body} />}
      {hasButton && !!buttonText && (
        <Button
          size="small"
          variant={buttonColorVariant === 'bold' ? 'primary' : 'secondary'}
          label={cutText(buttonText, ANNOUNCEMENTS_MAX_BUTTON_LABEL_CHARS)}
          accessibilityLabel={buttonText}
          overrides={{ borderWidth: 0 }}
          minWidth={ANNOUNCEMENTS_BUTTON_WIDTH}
          minHeight={ANNOUNCEMENTS_BUTTON_HEIGHT}
          alignSelf="flex-start"
          mt="space1"
          hitSlop={touchSlop(ANNOUNCEMENTS_BUTTON_HEIGHT)}
          onPress={() => onInteraction()}
        />
      )}
    </Card>
  </Box>
);
