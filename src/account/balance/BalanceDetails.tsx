/*
 * Breaks the playable balance down into deposits, bonuses and winnings, with a link to the full
 * balance page. The amounts come from the store as text ready for display. The information button
 * logs an event and opens the sheet of BalanceInfoTooltip through a ref that is created here and
 * handed down.
 */
import { useRef } from 'react';
import { EventCategories, EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { RouteNames } from '#/config/routes/routeNames';
import type { BottomSheetHandle } from '#/design-system/sheets/bottomSheet';
import { Column, Icon, Row, RowDivider, Text, Touchable } from '#/design-system/sportsbook';
import { LinkAsButton } from '#/navigation/links/LinkAsButton';
import { useGetDollarWalletBalance } from '#/store/session/walletBalance';
import {
  selectSharedWinningsBalance,
  selectUserSportsbookBonusBalance,
  selectUserSportsbookDepositBalance,
} from '../model/walletSelectors';
import { BalanceInfoTooltip } from './BalanceInfoTooltip';

/** What the playable balance is made of. */
export function BalanceDetails() {
  const { analytics } = useDependencies();
  // The sheet is driven by calls rather than by state, so opening it doesn't re-render the
  // amounts. The ref is null until the sheet has mounted.
  const infoSheet = useRef<BottomSheetHandle>(null);
  // The three hooks differ in their selector alone; a new kind of balance needs a selector, a hook
  // call and a DetailRow.
  const deposits = useGetDollarWalletBalance(selectUserSportsbookDepositBalance);
  const bonuses = useGetDollarWalletBalance(selectUserSportsbookBonusBalance);
  const winnings = useGetDollarWalletBalance(selectSharedWinningsBalance);

  // Logs the opening here, whereas the closing is logged by BalanceInfoTooltip, which learns of it
  // from the sheet.
  function openInfo() {
    analytics.log(EventNames.PLAYABLE_BALANCE_INFO_OPENED, {
      eventCategory: EventCategories.SPORTSBOOK,
      module: ModuleNames.ACCOUNT,
    });
    // Does nothing while the sheet isn't mounted.
    infoSheet.current?.present();
  }

  // The hidden overflow cuts the children to the rounded corners; without it the square ends of
  // the link at the bottom could stick out.
  return (
    <Column backgroundColor="modal" borderRadius={8} overflow="hidden">
      <Row minHeight={44} paddingX="base" alignChildren="center" contentDistribution="space-between">
        <Text fontVariation="bold">{QVLocalisedString('account.balance.details.balance')}</Text>
        <Touchable accessibilityRole="button" accessibilityLabel="more info" hitSlop={14} onInteraction={openInfo}>
          <Icon name="information" size={16} fill="link" />
        </Touchable>
      </Row>
      <DetailRow label={QVLocalisedString('account.balance.details.sharedDeposits')} amount={deposits} />
      <DetailRow label={QVLocalisedString('account.balance.details.bonuses')} amount={bonuses} />
      <DetailRow label={QVLocalisedString('account.balance.details.winnings')} amount={winnings} />
      <LinkAsButton
        type="secondary"
        fill
        route={RouteNames.BALANCE}
        text={QVLocalisedString('account.balance.details.viewBalanceDetails')}
      />
      <BalanceInfoTooltip bottomSheetModalRef={infoSheet} />
    </Column>
  );
}

/**
 * Brings its own divider above it, so the first row is parted from the heading and no row has to
 * know its place. The label shrinks when space is short, which leaves the amount whole.
 */
function DetailRow({ label, amount }: { label: string; amount: string }) {
  return (
    <Column>
      <RowDivider />
      <Row minHeight={44} paddingX="base" alignChildren="center" contentDistribution="space-between">
        <Text shrink>{label}</Text>
        <Text fontVariation="numeric">{amount}</Text>
      </Row>
    </Column>
  );
}
