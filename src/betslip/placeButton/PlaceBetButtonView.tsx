import { getAppPart } from '#/config/dependencies/appPart';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isMobileWeb } from '#/config/platform/platformChecks';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { withoutMargins } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { usePreLiveStateConfig } from '#/navigation/banners/usePreLiveStateConfig';
import { BET_INPUT_HEIGHT } from '../wager/betInputHeight';
import { PlaceBetButtonState } from './placeBetButtonState';

interface PlaceBetButtonViewProps {
  placeBetState: PlaceBetButtonState;
  title: string;
  subTitle?: string;
  isDisabled: boolean;
  /** Without margins. */
  bare?: boolean;
  testID: string;
  onPress(): void;
}

/** A phone's browser can't check where a customer is, also after a log-in: in place of these it says where bets are taken. */
const statesWithoutLocation = [PlaceBetButtonState.NOT_LOGGED_IN, PlaceBetButtonState.LOCATION_NOT_VERIFIED];

const margins = { marginLeft: 'screenEdge', marginRight: 'screenEdge' } as const;

/** How the button of any betslip looks. Where no bets are taken yet, or from here, it says so. */
export function PlaceBetButtonView(props: PlaceBetButtonViewProps) {
  const { placeBetState, title, subTitle, isDisabled, bare = false, testID, onPress } = props;
  const { store } = useDependencies();
  const preLiveState = usePreLiveStateConfig();
  const needsApp = isMobileWeb && statesWithoutLocation.includes(placeBetState);
  function offerApp() {
    const checkLocation = getAppPart('checkLocationAgain');
    if (checkLocation) store.dispatch(checkLocation('Betslip'));
  }
  return (
    <Button
      {...(bare ? withoutMargins : margins)}
      type="primary"
      fill
      minHeight={bare ? BET_INPUT_HEIGHT : 50}
      text={preLiveState?.betButtonMessage ?? (needsApp ? QVLocalisedString('downloadNativeAppModal.title') : title)}
      numberOfLinesText={2}
      subText={needsApp ? undefined : subTitle}
      disabled={preLiveState !== undefined || (isDisabled && !needsApp)}
      ignoresSecondPress
      testID={testID}
      onInteraction={needsApp ? offerApp : onPress}
    />
  );
}
