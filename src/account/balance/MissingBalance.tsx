/*
 * Stands in for the balance when the wallet couldn't be fetched, and lets the customer ask for it
 * again through the store. Label, large text and control follow the build of BalanceHeader, which
 * keeps the height equal.
 */
import { Column, Text } from '#/design-system/sportsbook';
import { requestWallet } from '#/store/session/sessionActions';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { HeaderControl } from './HeaderControl';

/** As high as the balance that takes its place as soon as it can be had. */
export function MissingBalance() {
  const dispatch = useStoreDispatch();
  // The polite live region lets a screen reader announce the message without cutting off what it
  // is saying.
  return (
    <Column alignChildren="center" accessibilityLiveRegion="polite">
      <Text color="contentOnDark">{QVLocalisedString('account.balance.header.balance')}</Text>
      <Text color="contentOnDark" fontSize="largeModal" fontVariation="bold" numberOfLines={1} adjustsFontSizeToFit>
        {QVLocalisedString('account.balance.header.unavailable')}
      </Text>
      <HeaderControl
        text={QVLocalisedString('emptyState.networkError.tryAgain')}
        iconName="refresh"
        onInteraction={() => dispatch(requestWallet(true))}
      />
    </Column>
  );
}
