import { type ReactNode, useContext } from 'react';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { openExternalUrl } from '#/shell/openExternalUrl';
import { AppStateContext } from '../host/AppStateContext';
import { logCardClickEvent } from '../host/inboxAnalytics';
import { useTheme } from '../theme/useTheme';
import type { CardProps } from './cardProps';
import { urlWithStateCode } from './urlWithStateCode';

/** Marketing writes its links for this state; the web site leads customers elsewhere on to their own. */
const STATE_CODE = 'nj';

interface AnchorProps extends CardProps {
  /** What the card says, for those who can't see it. */
  texts: readonly (string | undefined)[];
  /** False where the page shines through what the card shows. */
  isFilled?: boolean;
  children: ReactNode;
}

/** The frame of a card. One with a link is pressed as a whole. */
export function Anchor({
  card,
  cardIndex,
  totalNotifications,
  hasScrolled,
  texts,
  isFilled = true,
  children,
}: AnchorProps) {
  const { appName, analytics, handleClickOfCard } = useContext(AppStateContext);
  const { cards, unread } = useTheme();
  const { url, openURLInWebView = false } = card;
  const position = QVLocalisedString('inbox.card.position', { position: cardIndex + 1, total: totalNotifications });
  const frame = {
    accessibilityLabel: [position, ...texts].filter(Boolean).join(', '),
    borderWidth: 1,
    borderColor: cards.border,
    borderRadius: 4,
    backgroundColor: isFilled ? cards.background : undefined,
  } as const;
  const content = (
    <>
      <Column borderRadius={3} overflow="hidden">
        {children}
      </Column>
      {!card.viewed && (
        <Box absolute top={-1} right={-1} bottom={-1} width={8} borderRightRadius={4} backgroundColor={unread} />
      )}
    </>
  );

  function follow(link: string) {
    logCardClickEvent(
      analytics,
      { card, position: cardIndex, hasUserScrolled: hasScrolled, totalNotifications },
      appName,
    );
    if (handleClickOfCard) handleClickOfCard(link, openURLInWebView);
    else void openExternalUrl(link);
  }

  if (!url) {
    return (
      <Column accessible {...frame}>
        {content}
      </Column>
    );
  }
  return (
    <Touchable
      {...frame}
      accessibilityRole="link"
      effect="opacity"
      onInteraction={() => follow(urlWithStateCode(url, STATE_CODE))}
    >
      {content}
    </Touchable>
  );
}
