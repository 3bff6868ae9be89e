/*
 * Shows search, the inbox on native, and a button with balance and avatar that opens the account
 * popup. A press measures where the button ends in the window, and only the result of that opens
 * the popup, right below it. The popup remembers the path on which it was opened and closes once
 * the router reports another. The balance has its own component, which chooses between
 * placeholder, nothing, icon and amount.
 */
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { placeFor } from '#/config/dependencies/placeFor';
import { isNative } from '#/config/platform/platformChecks';
import {
  hasWalletFetchFailed,
  selectSportsbookPlayableBalance,
  walletFetchSuccess,
} from '#/config/session/sessionSelectors';
import { useIsNarrowForTexts } from '#/config/theme/useIsNarrowForTexts';
import { Avatar, Icon, Row, Text, Touchable } from '#/design-system/sportsbook';
import { SearchIcon } from '#/navigation/headers/SearchIcon';
import { useRouterSelector } from '#/navigation/router/useRouterSelector';
import { useGetDollarWalletBalance } from '#/store/session/walletBalance';
import { isBalanceHidden } from '#/store/session';
import { ACCOUNT_DROPDOWN_OPENED } from '#/store/session/sessionActions';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getUserAvatarUrl } from '../model/userSelectors';
import { AccountBalanceSkeleton } from './AccountSkeleton';
import { AccountListPopup } from './AccountListPopup';

/**
 * Made once, outside the component: a component type created anew in each render would make React
 * remount it.
 */
const BrazeInbox = placeFor('BrazeInbox');

/**
 * Reaches further to the right than to the left, where the inbox and the search icon are
 * neighbours.
 */
const hitSlop = { top: 20, left: 10, right: 20, bottom: 20 };

/** The account's end of the header for a customer who is logged in. */
export function LoggedInAccountHeader({ isLargeScreen }: { isLargeScreen: boolean }) {
  const dispatch = useStoreDispatch();
  const avatarUrl = useStateSelector(getUserAvatarUrl);
  const button = useRef<View>(null);
  const path = useRouterSelector((state) => state?.route.path);
  // Undefined means closed, so position and path exist only while the popup is open. Resetting the
  // state during a render can't loop: in the next pass `popup` is undefined and the condition
  // fails.
  const [popup, setPopup] = useState<{ top: number; path?: string }>();
  // It is a menu: whatever in it leads to another page, it has had its turn. The web site's header belongs to no page.
  if (popup && popup.path !== path) setPopup(undefined);
  const isOpen = popup !== undefined;

  function openPopup() {
    dispatch({ type: ACCOUNT_DROPDOWN_OPENED });
    // The measurement arrives in a callback, so the popup opens a little after the press. A button
    // at y 12 with a height of 48 gives a `top` of 60. `path` is the one at the time of the press:
    // if the page changes before the callback runs, the comparison above closes the popup at once.
    button.current?.measureInWindow((_x, y, _width, height) => setPopup({ top: y + height, path }));
  }

  return (
    <Row alignChildren="center" gap="small">
      <SearchIcon size={isLargeScreen ? 32 : undefined} isLargeScreen={isLargeScreen} />
      {/* Only the shell has what the inbox shows. */}
      {isNative && <BrazeInbox />}
      <Touchable
        ref={button}
        accessibilityRole="button"
        accessibilityLabel={QVLocalisedString('account.titles.account')}
        accessibilityState={{ expanded: isOpen }}
        hitSlop={hitSlop}
        effect="opacity"
        direction="row"
        alignChildren="center"
        gap="siblingSpace"
        paddingY="small"
        onInteraction={openPopup}
      >
        <HeaderBalance />
        <Avatar src={avatarUrl} size={32} />
      </Touchable>
      <AccountListPopup isOpen={isOpen} top={popup?.top ?? 0} onClose={() => setPopup(undefined)} />
    </Row>
  );
}

/**
 * All hooks come before the first return, so their number is the same in each of the cases below.
 */
function HeaderBalance() {
  const hasBalance = useStateSelector(walletFetchSuccess);
  const hasFailed = useStateSelector(hasWalletFetchFailed);
  const isHidden = useStateSelector(isBalanceHidden);
  const balance = useGetDollarWalletBalance(selectSportsbookPlayableBalance, useIsNarrowForTexts());
  // Without a balance, a failed fetch shows nothing, as a placeholder would promise an amount that
  // isn't on its way.
  if (!hasBalance) return hasFailed ? null : <AccountBalanceSkeleton />;
  // Comes after the check for a balance, so a customer who hides it still sees the placeholder
  // while it loads.
  if (isHidden) return <Icon name="hide" size={16} fill="copyDarkBackground" />;
  return (
    <Text color="copyDarkBackground" fontVariation="bold">
      {balance}
    </Text>
  );
}
