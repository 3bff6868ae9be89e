/*
 * Puts round robins and teasers on one page and shows the body of the tab selected in the store.
 * The same value picks the betType given to the surrounding screen, so frame and body change
 * together.
 */
import { AnalyticsTabsModuleKey } from '#/analytics';
import { isWeb } from '#/config/platform/platformChecks';
import { useIsRoomShort } from '#/design-system/sheets/useKeyboardHeight';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { useStateSelector } from '#/store/useStateSelector';
import { BetTypeScreen } from '../frame/BetTypeScreen';
import { getSelectedTab, TabKeys } from '../../model/combinedRRTeaserSlice';
import { RoundRobinBody } from '../roundRobin/RoundRobinBody';
import { TeasersBody } from './TeasersBody';

/** For selections that make both: one page with a tab for each. */
export default function CombinedRoundRobinTeasersScreen() {
  // Whatever tab is selected other than ROUND_ROBIN shows the teasers.
  const isRoundRobin = useStateSelector(getSelectedTab) === TabKeys.ROUND_ROBIN;
  // When room is short the tab bar goes but the body stays, because the selected tab is read from
  // the store and not from the bar.
  return (
    <BetTypeScreen
      title={QVLocalisedString('betSlipContainer.combinedRRTeasers.title')}
      betType={isRoundRobin ? 'roundRobin' : 'teasers'}
      isRaised
    >
      {!useIsRoomShort() && (
        <NativeTabBar
          contentKey="betslip.teaserRoundRobinTabs.screenState"
          analyticsModuleKey={AnalyticsTabsModuleKey.COMBINED_ROUND_ROBIN_TEASERS_TAB}
          forceCompactLayout
          // On the web site it stands beside a page, whose address this is.
          shouldUpdateRoute={!isWeb}
        />
      )}
      {isRoundRobin ? <RoundRobinBody /> : <TeasersBody />}
    </BetTypeScreen>
  );
}
