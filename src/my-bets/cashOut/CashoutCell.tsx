import { use } from 'react';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { getCashoutRequesting, isCashoutEligible } from '../model/cashoutSelectors';
import { IsOtherStateContext } from '../rows/myBetsContexts';
import { CashoutButton } from './CashoutButton';

/** Where an open bet can be cashed out. */
export function CashoutCell({ betId, bonusBetsUsed }: { betId: string; bonusBetsUsed: boolean }) {
  const isOtherState = use(IsOtherStateContext);
  const isEligible = useStateSelector((state) => isCashoutEligible(state, betId));
  const isRequesting = useStateSelector((state) => getCashoutRequesting(state, betId));
  if (isOtherState || !isEligible) return null;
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
