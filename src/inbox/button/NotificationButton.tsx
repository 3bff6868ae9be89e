/*
 * Draws the button that opens the inbox, with a badge for the unread cards. The counts come from
 * the card retriever, and the theme and the host's callbacks come from context. While the button
 * is in view, a timer asks the vendor for new cards; a press logs, opens the inbox and asks once
 * more.
 */
import { useContext, useEffect, useEffectEvent } from 'react';
import { textScale } from '#/config/theme/textScale';
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { useIsInView } from '#/navigation/router/useIsInView';
import { brazeContentCards } from '#/shell/vendors/contentCards';
import { AppStateContext } from '../host/AppStateContext';
import { logInboxLoadedEvent, logInboxOpenEvent } from '../host/inboxAnalytics';
import { useContentCardRetriever } from '../source/useContentCardRetriever';
import { InboxText } from '../theme/InboxText';
import { useTheme } from '../theme/useTheme';
import { BUTTON_SIZE } from './InboxPlace';

/**
 * Sizes grow with enlarged text but don't shrink below their base: a scale of 0.8 counts as 1.
 */
const SCALE = Math.max(textScale, 1);
const SIZE = 15 * SCALE;
/**
 * Least width from a count of 100 on, as three digits need more than the square that holds one or
 * two.
 */
const SIZE_FOR_HUNDREDS = 20 * SCALE;

/** How many cards are new, at the corner of what it stands in. */
function Badge({ unreadCount }: { unreadCount: number }) {
  const { counter } = useTheme();
  if (unreadCount === 0) return null;
  return (
    <Column
      absolute
      top={-3}
      right={-5}
      minWidth={unreadCount > 99 ? SIZE_FOR_HUNDREDS : SIZE}
      height={SIZE}
      paddingX={1}
      borderRadius={10}
      alignChildren="center"
      contentPosition="center"
      backgroundColor={counter.background}
      interactionEnabled={false}
      accessibilityHideChildren
    >
      <InboxText fontSize={10} isBold color={counter.color}>
        {unreadCount}
      </InboxText>
    </Column>
  );
}

const REFRESH_INTERVAL_IN_MS = 60_000;

/**
 * The vendor's object is looked up at each call, not kept, so a call made before it exists does
 * nothing and a later one can still succeed.
 */
const refreshCards = () => brazeContentCards()?.requestContentCardsRefresh();

/** Opens the inbox, and tells how much in it is new. */
export function NotificationButton() {
  const { appName, analytics, openBrazeInboxModal } = useContext(AppStateContext);
  const { notificationButton } = useTheme();
  const { unreadCount, totalNotifications } = useContentCardRetriever();
  const isInView = useIsInView();

  // Reads the count and the host's values as they stand when it is called, which lets the effect
  // below run on mount alone without listing them. Later changes of the count log nothing more.
  const logLoaded = useEffectEvent(() => logInboxLoadedEvent(analytics, unreadCount, appName));
  useEffect(() => logLoaded(), []);
  // The first refresh comes a full minute after the button comes into view, not at once. Leaving
  // the view or unmounting clears the timer, and coming back starts a new minute.
  useEffect(() => {
    if (!isInView) return undefined;
    const timer = setInterval(refreshCards, REFRESH_INTERVAL_IN_MS);
    return () => clearInterval(timer);
  }, [isInView]);

  function open() {
    // This event carries the number of all cards, while the one for loading carries the unread
    // ones.
    logInboxOpenEvent(analytics, totalNotifications, appName);
    openBrazeInboxModal?.();
    refreshCards();
  }
  return (
    <Touchable
      accessibilityRole="link"
      accessibilityLabel={
        unreadCount > 0
          ? QVLocalisedString('inbox.button.unread', { count: unreadCount })
          : QVLocalisedString('inbox.button.nothingNew')
      }
      effect="opacity"
      width={BUTTON_SIZE}
      height={BUTTON_SIZE}
      hitSlop={touchSlop(BUTTON_SIZE, BUTTON_SIZE)}
      alignChildren="center"
      contentPosition="center"
      onInteraction={open}
    >
      <Icon name="notifications" width={17} height={15} fill={notificationButton} />
      <Badge unreadCount={unreadCount} />
    </Touchable>
  );
}
