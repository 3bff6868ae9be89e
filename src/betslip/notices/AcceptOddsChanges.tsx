/*
 * Picks the notice that fits the open betslip view, and renders the switch for accepting changed
 * odds together with a bar about what has moved. The switch doesn't have the same path both ways:
 * turning it on is stored at once, turning it off first brings up a dialog, whose answer comes
 * back through the alert hooks. Both paths end in `accept`, which writes to the store and logs the
 * change. The choice itself lives in the store, so several mounted copies show the same value.
 */
import { BetModule, EventCategories, EventNames } from '#/analytics';
import LocalisedString from '#/config/copy/LocalisedString';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HiddenTouchArea } from '#/design-system/accessibility/HiddenTouchArea';
import { useIsRoomShort } from '#/design-system/sheets/useKeyboardHeight';
import { Switch } from '#/design-system/sportsbook/inputs/Switch';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useAlert } from '#/navigation/dialogs/useAlerts';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { betslipActions } from '../model/betslipSlice';
import { BetslipMode } from '../model/betslipTypes';
import { getSelectedTab, TabKeys } from '../model/combinedRRTeaserSlice';
import { getAcceptLowerOdds, getBetslipMode } from '../model/selectors/betslipSelectors';
import {
  getBetslipErrorTextMain,
  getBetslipErrorTextRoundRobin,
  getBetslipErrorTextTeasers,
} from './errorTexts/betslipErrorText';
import { type BetslipError, BetslipErrorType, isSameError } from './errorTexts/betslipErrorType';
import { OddsChangeInfoBar } from './OddsChangeInfoBar';
import { DIALOG_ID_ACCEPT_ODDS_MOVEMENT, showAcceptOddsMovementAlert } from './showAcceptOddsMovementAlert';

/**
 * Holds no state of its own: `checked` changes only when the owner passes a new value.
 */
interface OddsChangeToggleProps {
  checked: boolean;
  /** Gets the wanted value. The owner decides. */
  onToggle(isChecked: boolean): void;
  title?: string;
}

/** Whether bets are placed at other odds than the customer has seen. */
function OddsChangeToggle({
  checked,
  onToggle,
  title = LocalisedString('betslip.betSlipContainer.oddsChange.toggleLabel'),
}: OddsChangeToggleProps) {
  // There are two ways to toggle, the touch area and the switch itself. The text takes no touches
  // and is hidden from screen readers, as the switch already carries it as its label.
  return (
    <Row
      height={44}
      alignChildren="center"
      gap="siblingSpace"
      paddingX="screenEdge"
      // The line lies on that of a frame's edge.
      marginTop={-1}
      borderTopWidth={1}
      borderColor="internal"
      backgroundColor="content"
    >
      <HiddenTouchArea onPress={() => onToggle(!checked)} />
      <Switch checked={checked} onValueChange={onToggle} accessibilityLabel={title} />
      <Row shrink interactionEnabled={false} accessibilityHideChildren>
        <Text>{title}</Text>
      </Row>
    </Row>
  );
}

/** The notice of the view that is open. */
export function getBetslipErrorText(state: RootState): BetslipError | undefined {
  const mode = getBetslipMode(state);
  // The combined mode covers two views, so the selected tab settles which one is meant. With the
  // tab on TEASERS the teaser notice is taken, with another tab that of round robins.
  const isTeaserTab = mode === BetslipMode.COMBINED_RR_TEASERS && getSelectedTab(state) === TabKeys.TEASERS;
  if (mode === BetslipMode.TEASERS || isTeaserTab) return getBetslipErrorTextTeasers(state);
  return mode === BetslipMode.ROUND_ROBIN || mode === BetslipMode.COMBINED_RR_TEASERS
    ? getBetslipErrorTextRoundRobin(state)
    : getBetslipErrorTextMain(state);
}

interface AcceptOddsChangesProps {
  /**
   * Left out, it reaches the toggle as `undefined`, so the toggle's default text applies.
   */
  title?: string;
  /** Where no bets are on show. */
  hideOddsChangeBar?: boolean;
}

/** The customer's choice to take bets at whatever odds they have meanwhile, with what has moved so far. */
export function AcceptOddsChanges({ title, hideOddsChangeBar = false }: AcceptOddsChangesProps) {
  const { analytics, store } = useDependencies();
  const dispatch = useStoreDispatch();
  const isAccepting = useStateSelector(getAcceptLowerOdds);
  // Compared by `isSameError` instead of by identity, so an equal notice in a new object counts as
  // unchanged.
  const notice = useStateSelector(getBetslipErrorText, isSameError);
  const isRoomShort = useIsRoomShort();
  // Reads the store at the moment of the call, not `isAccepting`, which is as old as the last
  // render. The first copy to dispatch changes the value, the others then find it equal and
  // return, and the event is logged once.
  function accept(accepts: boolean) {
    // Several of these may lie over each other, and all hear the dialog's answer.
    if (getAcceptLowerOdds(store.getState()) === accepts) return;
    dispatch(betslipActions.setAcceptLowerOdds(accepts));
    analytics.log(accepts ? EventNames.ODDS_MOVEMENT_TOGGLED_ON : EventNames.ODDS_MOVEMENT_TOGGLED_OFF, {
      eventCategory: EventCategories.BETSLIP,
      module: BetModule.BETSLIP,
    });
  }
  // The hooks stand before the JSX and don't depend on `isRoomShort`: a dialog's answer is still
  // heard while the toggle is hidden. The neutral answer turns acceptance off, the positive one
  // keeps it on and, if it was on already, logs nothing.
  useAlert(DIALOG_ID_ACCEPT_ODDS_MOVEMENT, 'neutral', () => accept(false));
  useAlert(DIALOG_ID_ACCEPT_ODDS_MOVEMENT, 'positive', () => accept(true));
  return (
    <>
      {!hideOddsChangeBar && notice?.type === BetslipErrorType.OddsChange && <OddsChangeInfoBar copy={notice.copy} />}
      {!isRoomShort && (
        <OddsChangeToggle
          title={title}
          checked={isAccepting}
          onToggle={(accepts) => (accepts ? accept(true) : dispatch(showAcceptOddsMovementAlert()))}
        />
      )}
    </>
  );
}
