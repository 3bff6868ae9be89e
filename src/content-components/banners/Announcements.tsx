import { Box, Button, Card, HeaderText } from '#/design-system/talvora';
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import { AnnouncementBody } from './AnnouncementBody';
import {
  ANNOUNCEMENTS_BUTTON_HEIGHT,
  ANNOUNCEMENTS_BUTTON_WIDTH,
  ANNOUNCEMENTS_MAX_BUTTON_LABEL_CHARS,
  ANNOUNCEMENTS_MAX_CARD_WIDTH,
} from './announcementLimits';
import { cutText } from './cutText';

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
