import { getPaymentLogos } from '#/config/staticConfig/siteDataSelectors';
import type { PaymentLogo } from '#/config/staticConfig/siteDataTypes';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { LicenceAndRegulatoryLogo } from '#/design-system/shared/page/LicenceAndRegulatoryLogo';
import { useStateSelector } from '#/store/useStateSelector';
import { ResponsibleGamingLogo } from '../responsibleGaming/ResponsibleGamingLogo';
import { SecondaryLicenseAndRegulatoryLogo } from '../responsibleGaming/SecondaryLicenseAndRegulatoryLogo';

const PaymentLogosItem = ({ logo }: PaymentLogo) => <Image imageEntity={logo} alt="" resizeMode="contain" />;

/** How customers can pay, and who watches over the site. */
export function PaymentLogos() {
  const logos = useStateSelector(getPaymentLogos);
  if (!logos) return null;
  const logosOf = (line: number) =>
    logos.filter(({ row }) => row === line).map((item, index) => <PaymentLogosItem key={index} {...item} />);
  return (
    <Column alignChildren="center" gap="base">
      <Row flexWrap="wrap" contentPosition="center" gap="siblingSpace">
        {logosOf(0)}
      </Row>
      <Row flexWrap="wrap" contentPosition="center" alignChildren="center" gap="siblingSpace">
        {logosOf(1)}
        <ResponsibleGamingLogo color="dark" iconHeight={24} />
        <LicenceAndRegulatoryLogo iconHeight={23} />
      </Row>
      <SecondaryLicenseAndRegulatoryLogo iconHeight={60} />
    </Column>
  );
}
