import { Fragment } from 'react';
import { selectCasinoPlayableBalance } from '#/account/model/walletSelectors';
import { isAshkaroCasinoRegion } from '#/config/environment/regions';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { getSportsbookRegion, isLoggedIn, isLoggedOut } from '#/config/session/sessionSelectors';
import { getCasinoCrossSell } from '#/config/staticConfig/siteDataSelectors';
import { getImageAspectRatio } from '#/design-system/shared/page/getImageAspectRatio';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Circle } from '#/design-system/sportsbook/layout/Circle';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { colorRGB } from '#/design-system/styles/ColorRGB';
import { JoinButton } from '#/navigation/entry/JoinButton';
import { LoginButton } from '#/navigation/entry/LoginButton';
import { Link } from '#/navigation/links/Link';
import {
  ResponsibleGamingLogo,
  useGetResponsibleGamingLogo,
} from '#/navigation/responsibleGaming/ResponsibleGamingLogo';
import {
  useGetPartnerLogo,
  useShouldShowCompactLogo,
  useShouldShowHeaderRGLogo,
} from '#/navigation/headers/headerLogos';
import { useGetDollarWalletBalance } from '#/store/session/walletBalance';
import { isBalanceHidden } from '#/store/session';
import { useStateSelector } from '#/store/useStateSelector';

const VIEWPORT_WIDTH_COMPACT_HEADER = 360;
const LOGO_HEIGHT = 24;
/** Both have to fit beside the logo on a narrow phone with large texts. */
const buttonLook = { fontSize: 'default', height: 34, paddingX: 'small', marginLeft: 0, marginRight: 0 } as const;

type ColourKey =
  | 'headerBackgroundColor'
  | 'loginButtonTextColor'
  | 'loginButtonBackgroundColor'
  | 'joinButtonTextColor'
  | 'joinButtonBackgroundColor'
  | 'addFundsButtonBackgroundColor';

/** The casino's own colours, as far as the region gives any. */
function useCasinoColours() {
  const overrides = useStateSelector(getCasinoCrossSell)?.nativeColorOverrides;
  return (key: ColourKey) => {
    const colour = overrides?.[key]?.light;
    return colour ? colorRGB(colour) : undefined;
  };
}

function useShouldShowShieldLogoInCasinoHeader(): boolean {
  const isCompact = useShouldShowCompactLogo();
  const isConfigOn = useFeatureFlag(Flag.ZEP_ENABLE_RG_LOGO_SPORTSBOOK_CONFIG);
  const headerShieldIcon = Boolean(useStateSelector(getCasinoCrossSell)?.headerShieldIcon);
  const { width } = useDisplayDimensions();
  return width <= VIEWPORT_WIDTH_COMPACT_HEADER || (isConfigOn ? isCompact : headerShieldIcon);
}

/** The casino's name, or its partner's, and the logos that the region asks for. */
function Logos() {
  const isShield = useShouldShowShieldLogoInCasinoHeader();
  const isPartners = isAshkaroCasinoRegion(useStateSelector(getSportsbookRegion));
  const isConfigOn = useFeatureFlag(Flag.ZEP_ENABLE_RG_LOGO_SPORTSBOOK_CONFIG);
  const configuredLogo = useGetPartnerLogo();
  const ownLogo = useStateSelector(getCasinoCrossSell)?.partnerLogo;
  const partnerLogo = isConfigOn ? configuredLogo : ownLogo;
  const hasGamingLogo = useGetResponsibleGamingLogo()?.imageEntity?.light !== undefined;
  const showsGamingLogo = useShouldShowHeaderRGLogo() && hasGamingLogo;

  const logos = [
    !isPartners && (
      <Icon name={isShield ? 'quorvelLogo' : 'casinoLogo'} height={LOGO_HEIGHT} fill="copyDarkBackground" />
    ),
    partnerLogo && (isConfigOn || !showsGamingLogo) && (
      <Image
        imageEntity={partnerLogo}
        resizeMode="contain"
        style={{ ...getImageAspectRatio(partnerLogo, 20), flexShrink: 1 }}
      />
    ),
    showsGamingLogo && <ResponsibleGamingLogo shrink color="light" iconHeight={LOGO_HEIGHT} />,
  ].filter(Boolean);
  return (
    <Row shrink alignChildren="center" gap="siblingSpace">
      {logos.map((logo, index) => (
        <Fragment key={index}>
          {index > 0 && <Column width={1} height={LOGO_HEIGHT} backgroundColor="brandLogoDivider" />}
          {logo}
        </Fragment>
      ))}
    </Row>
  );
}

function LoggedOut() {
  const colourOf = useCasinoColours();
  return (
    <>
      <LoginButton
        text={QVLocalisedString('account.login')}
        {...buttonLook}
        textColorOverride={colourOf('loginButtonTextColor')}
        backgroundGradientOverride={colourOf('loginButtonBackgroundColor')}
      />
      <JoinButton
        text={QVLocalisedString('account.join')}
        {...buttonLook}
        textColorOverride={colourOf('joinButtonTextColor')}
        backgroundGradientOverride={colourOf('joinButtonBackgroundColor')}
      />
    </>
  );
}

function LoggedIn() {
  const colourOf = useCasinoColours();
  const isHidden = useStateSelector(isBalanceHidden);
  const balance = useGetDollarWalletBalance(selectCasinoPlayableBalance);
  return (
    <>
      <Link
        route={RouteNames.ACCOUNT}
        accessibilityRole="button"
        accessibilityLabel={QVLocalisedString('accessibility.header.account')}
        effect="opacity"
        width={44}
        height={44}
        alignChildren="center"
        contentPosition="center"
      >
        <Icon name="player" size={20} fill="copyDarkBackground" />
      </Link>
      <Link
        route={RouteNames.DEPOSIT}
        accessibilityRole="button"
        effect="opacity"
        direction="row"
        minHeight={44}
        alignChildren="center"
        gap="siblingSpace"
      >
        <Column alignChildren="end">
          {isHidden ? (
            <Icon name="hide" size={16} fill="copyDarkBackground" />
          ) : (
            <Text fontVariation="bold" color="copyDarkBackground">
              {balance}
            </Text>
          )}
          <Text fontSize="subtitle" fontVariation="condensed" color="copyDarkBackground">
            {QVLocalisedString('casino.header.addFundsTitle')}
          </Text>
        </Column>
        <Circle size={24} backgroundColor={colourOf('addFundsButtonBackgroundColor') ?? 'success'}>
          <Icon name="plusSymbol" size={24} fill="copyDarkBackground" />
        </Circle>
      </Link>
    </>
  );
}

/** Above the casino's pages: whose they are, and the customer's account and balance there. */
export function CasinoHeader() {
  const colourOf = useCasinoColours();
  const isCustomer = useStateSelector(isLoggedIn);
  const isStranger = useStateSelector(isLoggedOut);
  return (
    <Row
      minHeight={48}
      paddingX="screenEdge"
      alignChildren="center"
      contentDistribution="space-between"
      gap="siblingSpace"
      backgroundColor={colourOf('headerBackgroundColor') ?? 'transparent'}
    >
      <Logos />
      <Row flexShrink={0} alignChildren="center" gap="siblingSpace">
        {isStranger && <LoggedOut />}
        {isCustomer && <LoggedIn />}
      </Row>
    </Row>
  );
}
