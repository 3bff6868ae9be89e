import { use, useEffect, useEffectEvent, useState } from 'react';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isIOSDevice } from '#/config/platform/platformChecks';
import { InformationButton } from '#/design-system/sportsbook/buttons/InformationButton';
import { MiddleShadowCell } from '#/design-system/sportsbook/cards/shadowCells';
import { Switch } from '#/design-system/sportsbook/inputs/Switch';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { alertActions } from '#/navigation/model/alertSlice';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { isBetTracked } from '../model/betTrackingSlice';
import type { SGPBetRow, StraightBetRow } from '../model/rows/rowTypes';
import { MyBetsTab } from '../model/myBetsVocabulary';
import { IsOtherStateContext, SelectedTabContext } from '../rows/myBetsContexts';
import { restoreTracking, type TrackableBet, trackBet, untrackBet } from './trackBet';
import { createTrackingNotice } from './trackingDialogs';

function TrackingSwitch({ bet }: { bet: TrackableBet }) {
  const dispatch = useStoreDispatch();
  const isTracked = useStateSelector((state) => isBetTracked(state, bet.betId));
  const [isBusy, setIsBusy] = useState(false);
  const label = QVLocalisedString('myBets.betDetails.betTracking.iconInformation');
  const restore = useEffectEvent(() => void dispatch(restoreTracking(bet)));
  useEffect(() => restore(), [bet.betId, bet.isSettled]);

  async function toggle(isOn: boolean) {
    if (!isOn) return dispatch(untrackBet(bet));
    setIsBusy(true);
    await dispatch(trackBet(bet));
    setIsBusy(false);
  }
  if (bet.isSettled) return null;
  return (
    <MiddleShadowCell marginX="screenEdgeHalf">
      <Row
        minHeight={45}
        paddingLeft="smallest"
        paddingRight="screenEdge"
        alignChildren="center"
        borderTopWidth={1}
        borderTopColor="internal"
      >
        <InformationButton
          accessibilityLabel={QVLocalisedString('accessibility.information')}
          onInteraction={() => dispatch(alertActions.showAlert(createTrackingNotice('welcomeBanner')))}
        />
        <Text fill>{label}</Text>
        <Switch
          accessibilityLabel={label}
          checked={isTracked}
          disabled={isBusy}
          onValueChange={(isOn) => void toggle(isOn)}
        />
      </Row>
    </MiddleShadowCell>
  );
}

type TrackableRow = StraightBetRow | SGPBetRow;

const toTrackableBet = (row: TrackableRow): TrackableBet => ({
  betId: row.betId,
  eventId: row.eventId ?? 0,
  eventStartTime: row.eventStartTime,
  isSettled: row.isSettled === true,
  ...(row.kind === 'SGPBetRow'
    ? { activityType: 'parlay', selections: row.betLegs.map(toSelection), inPlay: row.betHeader.inPlay === true }
    : { activityType: 'straight', selections: [toSelection(row)], inPlay: row.inPlay === true }),
});
const toSelection = ({ marketId, selectionId }: TrackableBet['selections'][number]) => ({ marketId, selectionId });

/** Lets an open bet be followed outside the app, on phones that have a place for it. */
export function BetTracking({ row }: { row: TrackableRow }) {
  const isOn = useFeatureFlag(Flag.TRAVOK_BET_TRACKING_2_104);
  const isOwnOpenBet = use(SelectedTabContext) === MyBetsTab.ACTIVE && !use(IsOtherStateContext);
  if (!isIOSDevice || !isOn || !isOwnOpenBet || !row.eventId) return null;
  return <TrackingSwitch bet={toTrackableBet(row)} />;
}
