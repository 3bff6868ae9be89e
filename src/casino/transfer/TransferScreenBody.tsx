import { Product } from '#/config/environment/product';
import type { ImageEntity, TransferSettings } from '#/config/staticConfig/siteDataTypes';
import { getImageAspectRatio } from '#/design-system/shared/page/getImageAspectRatio';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { colorRGB } from '#/design-system/styles/ColorRGB';

export interface TransferScreenProps {
  /** The customer leaves the sportsbook for another product. */
  toXSell?: boolean;
  transferSettings?: TransferSettings;
  xSellProduct: Product;
}

interface ProductLogos {
  alone: IconName;
  besidePartner: IconName;
}

const productLogos: Partial<Record<Product, ProductLogos>> = {
  [Product.RACING]: { alone: 'sbRacingLogoVertical', besidePartner: 'sbRacingLogoVertical' },
  [Product.CASINO]: { alone: 'casinoLogo', besidePartner: 'casinoLogo' },
  [Product.SB]: { alone: 'sbLogoVertical', besidePartner: 'sbLogo' },
};

const LOGO_HEIGHT = 32;
const LOGO_MARGIN = 20;
const ICON_GAP = 14;

function LogoPair({ icon, partnerLogo }: { icon: IconName | undefined; partnerLogo: ImageEntity }) {
  const { textColors } = useStyleTheme();
  const { width } = useDisplayDimensions();
  const box = { maxHeight: LOGO_HEIGHT, maxWidth: Math.floor(width / 2 - 2 * LOGO_MARGIN) };
  return (
    <Row height={134} paddingX={LOGO_MARGIN} alignChildren="center" contentPosition="center">
      <Icon name={icon} height={LOGO_HEIGHT} fill="copyDarkBackground" style={box} />
      <Column width={1} height={48} marginX={LOGO_MARGIN} backgroundColor={colorRGB(textColors.copyDarkBackground)} />
      <Image imageEntity={partnerLogo} resizeMode="contain" style={{ width: box.maxWidth, height: LOGO_HEIGHT }} />
    </Row>
  );
}

function Footer({ footerTitle, footerBody, icons = [] }: TransferSettings) {
  return (
    <Column paddingBottom={90} paddingX="screenEdge" gap="siblingSpace">
      <Text fontVariation="bold" textAlign="center" color="copyDarkBackground">
        {footerTitle}
      </Text>
      <Text textAlign="center" color="copyDarkBackground">
        {footerBody}
      </Text>
      <Row flexWrap="wrap" contentPosition="center">
        {icons.map((icon, index) => (
          <Column key={icon['url@1x']} marginRight={index < icons.length - 1 ? ICON_GAP : 0}>
            <Image imageEntity={icon} resizeMode="contain" style={getImageAspectRatio(icon, LOGO_HEIGHT)} />
          </Column>
        ))}
      </Row>
    </Column>
  );
}

/** Tells the customer that another product opens, and who answers for it. */
export function TransferScreenBody({ toXSell, transferSettings, xSellProduct }: TransferScreenProps) {
  const { textColors } = useStyleTheme();
  const { backgroundColor, partnerLogo, transferText } = transferSettings ?? {};
  const ownColor = toXSell ? backgroundColor?.light : undefined;
  const logos = productLogos[toXSell ? Product.SB : xSellProduct];
  return (
    <Column fill contentDistribution="space-between" backgroundColor={ownColor ? colorRGB(ownColor) : 'primaryAccent'}>
      <Column height={44} />
      <Column alignChildren="center" gap="base">
        {partnerLogo ? (
          <LogoPair icon={logos?.besidePartner} partnerLogo={partnerLogo} />
        ) : (
          <Icon name={logos?.alone} width={271} height={155} fill="copyDarkBackground" />
        )}
        <ProgressView dotColor={textColors.copyDarkBackground} />
        <Text fontSize="subheading" color="copyDarkBackground" textAlign="center">
          {transferText ?? QVLocalisedString('xSell.transferScreen.transferringYouTo')}
        </Text>
      </Column>
      {transferSettings ? <Footer {...transferSettings} /> : <Column />}
    </Column>
  );
}
