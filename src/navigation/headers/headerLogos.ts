import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isLoggedOut } from '#/config/session/sessionSelectors';
import { useConfig } from '#/config/staticConfig/ConfigContext';
import { getPartnerLogo } from '#/config/staticConfig/siteDataSelectors';
import { textScale } from '#/config/theme/textScale';
import {
  DisplaySize,
  useDisplayDimensions,
  useDisplaySize,
  useSmallOrNativeDisplayOnly,
} from '#/design-system/sportsbook/display/displaySize';
import { useStateSelector } from '#/store/useStateSelector';

/** For texts of the usual size. */
export const COMPACT_HEADER_LOGO_SCREEN_WIDTH = 360;

const useLogoConfig = () => useConfig().config.static?.stateLogos;
const useIsLogoConfigOn = () => useFeatureFlag(Flag.ZEP_ENABLE_RG_LOGO_SPORTSBOOK_CONFIG);

/** Of the region's partner, next to the brand's own. */
export function useGetPartnerLogo() {
  const configuredLogo = useLogoConfig()?.partnerLogo?.imageEntity;
  const storedLogo = useStateSelector(getPartnerLogo);
  return useIsLogoConfigOn() ? configuredLogo : storedLogo;
}

/** The responsible-gaming logo gives way to a partner's, unless the region wants both. */
export function useShouldShowHeaderRGLogo(): boolean {
  const hasPhoneLayout = useSmallOrNativeDisplayOnly();
  const hasPartnerLogo = Boolean(useGetPartnerLogo());
  const showsBoth = useLogoConfig()?.showBothLogosInHeader === true;
  const isConfigOn = useIsLogoConfigOn();
  return hasPhoneLayout && (!hasPartnerLogo || (isConfigOn && showsBoth));
}

/** A shield in place of the brand's full name, where the buttons to log in and to join need the room. */
export function useShouldShowCompactLogo(): boolean {
  const isOut = useStateSelector(isLoggedOut);
  const { width } = useDisplayDimensions();
  const isSmall = useDisplaySize() === DisplaySize.SMALL;
  const mayBeShield = Boolean(useLogoConfig()?.showSBKAsShield);
  const isConfigOn = useIsLogoConfigOn();
  const isNarrow = width / textScale < COMPACT_HEADER_LOGO_SCREEN_WIDTH;
  return isOut && (isNarrow || (isConfigOn && mayBeShield && isSmall));
}
