/*
 * Fills the screen with a gradient, the casino's logo and a progress sign while the location is
 * being checked. Colours and partner logo come from the cross-sell settings in the store, so a
 * region can have its own look without a change here.
 */
import { isAshkaroCasinoRegion } from '#/config/environment/regions';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { getCasinoCrossSell } from '#/config/staticConfig/siteDataSelectors';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Image } from '#/design-system/sportsbook/images/Image';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { corePalette as core } from '#/config/theme/tokens/corePalette';
import { useStateSelector } from '#/store/useStateSelector';

/**
 * Used when the settings are missing or name no colours. The gradient has two stops, so a
 * replacement needs two colours as well.
 */
const defaultColors = [core.coreBlueD1, core.corePurpleD3];

/** The casino that the customer plays in: in some regions it bears a partner's name. */
function CasinoLogo() {
  // Both selectors run before the first return, since hooks must be called in the same order at
  // each drawing.
  const isPartners = isAshkaroCasinoRegion(useStateSelector(getSportsbookRegion));
  const partnerLogo = useStateSelector(getCasinoCrossSell)?.partnerLogo;
  if (!isPartners) return <Icon name="casinoLogoVertical" width={150} fill="copyDarkBackground" />;
  // In a partner's region without a logo in the settings nothing is drawn, not even the casino's
  // own logo.
  return partnerLogo && <Image imageEntity={partnerLogo} resizeMode="contain" style={{ width: 200, height: 50 }} />;
}

/** Until it is known whether the customer may play where they are. */
export function GradientTransferScreen() {
  const colors = useStateSelector(getCasinoCrossSell)?.casinoGradientColors ?? defaultColors;
  return (
    <LinearGradient
      fill
      useAngle
      angle={300}
      angleCenter={{ x: 0.25, y: 0.3 }}
      locations={[0.17, 0.8]}
      colors={colors}
      alignChildren="center"
      contentPosition="center"
      gap="large"
    >
      <CasinoLogo />
      <ProgressView dotColor={core.coreWhite} />
    </LinearGradient>
  );
}
