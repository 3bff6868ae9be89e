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
  children: ReactNode;
}

/** The frame of a card. One with a link is pressed as a whole. */
export function Anchor({ card, cardIndex, totalNotifications, hasScrolled, texts, children }: AnchorProps) {
  const { appName, analytics, handleClickOfCard } = useContext(AppStateContext);
  const { cards, unread } = useTheme();
  const { url, openURLInWebView = false } = card;
  const position = QVLocalisedString('inbox.card.position', { position: cardIndex + 1, total: totalNotifications });
  const frame = {
    accessibilityLabel: [position, ...texts].filter(Boolean).join(', '),
    borderWidth: 1,
    borderColor: cards.border,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: cards.background,
  } as const;
  const content = (
    <>
      {children}
      {!card.viewed && <Box absolute top={0} right={0} bottom={0} width={8} backgroundColor={unread} />}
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
