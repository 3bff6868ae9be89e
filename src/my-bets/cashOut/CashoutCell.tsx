import { use } from 'react';
import { isMobileWeb } from '#/config/platform/platformChecks';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { buttonInRow } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { QuickLinkAsButton } from '#/navigation/quickLinks/QuickLinkAsButton';
import { getAppDownloadQuickLink } from '#/navigation/webFrame/header/appDownloadQuickLink';
import { useStateSelector } from '#/store/useStateSelector';
import { getCashoutRequesting, isCashoutEligible } from '../model/cashoutSelectors';
import { IsOtherStateContext } from '../rows/myBetsContexts';
import { CashoutButton } from './CashoutButton';

/** Where an open bet can be cashed out. */
export function CashoutCell({ betId, bonusBetsUsed }: { betId: string; bonusBetsUsed: boolean }) {
  const isOtherState = use(IsOtherStateContext);
  const isEligible = useStateSelector((state) => isCashoutEligible(state, betId));
  const isRequesting = useStateSelector((state) => getCashoutRequesting(state, betId));
  if (isOtherState) return null;
  // A phone's browser doesn't ask what a bet is worth, as it can't check where the customer is.
  if (isMobileWeb) {
    return (
      <Row>
        <QuickLinkAsButton
          {...buttonInRow}
          fillParent
          type="secondary"
          text={QVLocalisedString('cashout.button.withApp')}
          quickLink={getAppDownloadQuickLink()}
        />
      </Row>
    );
  }
  if (!isEligible) return null;
  if (!isRequesting) {
    return (
      <Row>
        <CashoutButton betId={betId} bonusBetsUsed={bonusBetsUsed} />
      </Row>
    );
  }
  return (
    <Column alignChildren="center" contentPosition="center" minHeight={44} accessibilityLiveRegion="polite">
      <ProgressView />
      <Text color="primaryAccent" fontSize="smallcopy">
        {QVLocalisedString('cashout.button.requesting')}
      </Text>
    </Column>
  );
}
