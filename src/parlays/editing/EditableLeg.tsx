import { useStore } from 'react-redux';
import { PopularBetStatus } from '#/content-components/pulse/PopularBetStatus';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isMobileWeb } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { withHandicap } from '#/config/text/handicaps';
import { roomForText } from '#/config/theme/textScale';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useNavigation } from '#/navigation/router/useNavigation';
import { getRunnerId } from '#/store/core/getRunnerId';
import { getRunnerHandicap } from '#/store/prices/runnerSelectors';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { LegDetails, useIsLegSuspended } from '../cards/MarketSelectionDetails';
import { type EditableSelection, type EditedBet, parlayHubActions } from '../model/parlayHubSlice';
import { logEditing } from './editingLogs';

interface EditableLegProps {
  kind: EditedBet['kind'];
  leg: EditableSelection;
  index: number;
  selectionCount: number;
  /** A leg of a same game parlay has no price of its own. */
  odds: string | undefined;
}

const ROW_HEIGHT = roomForText(46);
const ROW_HEIGHT_WITH_EVENT = roomForText(72);

/** One leg of the bet that is being changed; a press shows what else it can be. */
export function EditableLeg({ kind, leg: chosen, index, selectionCount, odds }: EditableLegProps) {
  // Its line moves on, and what the bet pays follows that.
  const marketSelectionId = getRunnerId(chosen);
  const handicap = useStateSelector(({ cache }) => getRunnerHandicap(cache, { marketSelectionId })) ?? chosen.handicap;
  const leg = { ...chosen, handicap };
  const { marketId, selectionId, selectionName, isSelectionEditable = false, displayEventName } = leg;
  const { analytics } = useDependencies();
  const store = useStore<RootState>();
  const dispatch = useStoreDispatch();
  const { navigate } = useNavigation();
  const isSuspended = useIsLegSuspended(leg);
  const position = QVLocalisedString('bettingOpportunity.editable.selectionPosition', {
    index: index + 1,
    selectionCount,
  });
  function open() {
    dispatch(parlayHubActions.openSelectionForEditing({ marketId, selectionId }));
    // The web page draws the runners in the place of the legs.
    if (!isMobileWeb) navigate(RouteNames.EDITABLE_SELECTIONS);
    logEditing(analytics, 'EDIT_SELECTIONS_MARKET_SELECTED', store.getState(), kind, {
      marketId,
      selectionId,
      selectionName,
    });
  }
  const content = (
    <Row height={displayEventName ? ROW_HEIGHT_WITH_EVENT : ROW_HEIGHT} alignChildren="center" gap="siblingSpace">
      <PopularBetStatus
        isFirstLeg={index === 0}
        isLastLeg={index === selectionCount - 1}
        iconType={isSelectionEditable ? 'editable' : 'default'}
      />
      <Column fill contentPosition="center">
        <LegDetails leg={leg} />
        {displayEventName && (
          <Text fontSize="subtitle" fontVariation="condensed" numberOfLines={1} color="subCopy">
            {displayEventName}
          </Text>
        )}
      </Column>
      {odds && <Text fontVariation="bold">{odds}</Text>}
    </Row>
  );
  const name = [
    withHandicap(selectionName ?? '', leg.handicap, leg.isOverUnder),
    isSuspended && QVLocalisedString('bettingOpportunity.editable.suspended'),
    leg.marketName,
    displayEventName,
    odds,
  ]
    .filter(Boolean)
    .join(', ');
  if (!isSelectionEditable) {
    return (
      <Column accessible accessibilityRole="text" accessibilityLabel={`${position}${name}`}>
        {content}
      </Column>
    );
  }
  return (
    <Touchable
      effect="opacity"
      accessibilityRole="link"
      accessibilityLabel={`${position}${name}. ${QVLocalisedString('bettingOpportunity.edit.accessibilitySwapSelection')}`}
      onInteraction={open}
    >
      {content}
    </Touchable>
  );
}
