import type { CopyKey } from '#/config/copy/QVLocalisedString';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import type { BackgroundColor, TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { myBetsDefaultStateContentActions } from '#/my-bets/model/myBetsActions';
import type { MyBetsTab } from '#/my-bets/model/myBetsVocabulary';
import { navigateToSavedBets } from '#/my-bets/model/savedBetsNavigation';
import { savedBetsRevampActions } from '#/my-bets/model/savedBetsRevampSlice';
import { useNavigation } from '../router/useNavigation';
import { AlertBanner } from './AlertBanner';
import { useAlertBannerType } from './useAlertBannerType';
import { usePreLiveStateConfig } from './usePreLiveStateConfig';

interface BannerLook {
  icon: IconName;
  color: BackgroundColor;
  textColor: TextColor;
}

export interface AlertBannerContent extends BannerLook {
  message: string;
  cta?: { ctaAction: () => void; ctaText: CopyKey };
}

const failure: BannerLook = { icon: 'warning', color: 'errorBanner', textColor: 'copyDarkBackground' };
const warning: BannerLook = { icon: 'warning', color: 'warningBanner', textColor: 'contentStrong' };
const news: BannerLook = { icon: 'information', color: 'infoSubtle', textColor: 'contentStrong' };
const success: BannerLook = { icon: 'tickCircle', color: 'successSubtle', textColor: 'contentStrong' };

const contents: Record<AlertBanner, BannerLook & { message: CopyKey }> = {
  [AlertBanner.LocationRestricted]: { ...failure, icon: 'locationPin', message: 'alertBanner.locationRestricted' },
  [AlertBanner.LocationNotVerified]: { ...warning, icon: 'locationPin', message: 'alertBanner.locationNotVerified' },
  [AlertBanner.Offline]: { ...failure, message: 'app.noInternetConnection.banner' },
  [AlertBanner.NoLocalStorage]: { ...warning, message: 'localStorage.alertBanner.message' },
  [AlertBanner.PreLiveState]: { ...news, message: 'preLiveState.message.defaultBannerMessage' },
  [AlertBanner.SavedBet]: { ...success, message: 'alertBanner.savedBet' },
  [AlertBanner.SavedBetFailed]: { ...failure, message: 'alertBanner.savedBetFailed' },
  [AlertBanner.SavedBetFailedMaxBets]: { ...failure, message: 'alertBanner.savedBetFailedMaxBets' },
  [AlertBanner.SavedBetServerFailed]: { ...failure, message: 'alertBanner.savedBetServerFailed' },
  [AlertBanner.AddToBetslipFailed]: { ...failure, message: 'alertBanner.addToBetslipFailed' },
  [AlertBanner.DeleteSavedBetFailed]: { ...failure, message: 'alertBanner.deleteSavedBetFailed' },
  [AlertBanner.DeleteSavedBetLegFailed]: { ...failure, message: 'alertBanner.deleteSavedBetLegFailed' },
};

const SAVED_TAB: MyBetsTab = '2';

/** How the banner of the moment looks, what it says, and what can be done about it. */
export function useAlertBannerContent(): AlertBannerContent | undefined {
  const { store, geolocationManager } = useDependencies();
  const { navigate } = useNavigation();
  const kind = useAlertBannerType();
  const preLiveState = usePreLiveStateConfig();

  function openSavedBets() {
    // Where it leads to, the banner would only push the bets down.
    const { bannerState } = store.getState().savedBetsRevamp;
    if (bannerState) store.dispatch(savedBetsRevampActions.dismissBanner(bannerState.id));
    store.dispatch(myBetsDefaultStateContentActions.selectTabDefaultState(SAVED_TAB));
    navigateToSavedBets(navigate);
  }

  if (kind === undefined) return undefined;
  const content = { ...contents[kind], message: QVLocalisedString(contents[kind].message) };
  switch (kind) {
    case AlertBanner.PreLiveState:
      return { ...content, message: preLiveState?.message ?? content.message };
    case AlertBanner.LocationRestricted:
    case AlertBanner.LocationNotVerified:
      return {
        ...content,
        cta: { ctaAction: () => geolocationManager.explainErrors(), ctaText: 'alertBanner.cta.findOutWhy' },
      };
    case AlertBanner.SavedBet:
    case AlertBanner.SavedBetFailedMaxBets:
      return { ...content, cta: { ctaAction: openSavedBets, ctaText: 'alertBanner.cta.viewSavedBets' } };
    default:
      return content;
  }
}
