import { getCasinoCrossSell, getRacingXSell } from '#/config/staticConfig/siteDataSelectors';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { HyperLink } from '../../links/HyperLink';

/** The web sites of the other products that the region's customers may use. */
export function XSellLinks() {
  const products = [
    { title: QVLocalisedString('app.tabs.casino'), href: useStateSelector(getCasinoCrossSell)?.webLink },
    { title: QVLocalisedString('app.tabs.racing'), href: useStateSelector(getRacingXSell)?.webLink },
  ];
  return (
    <Row alignChildren="center" gap="base">
      {products.map(
        ({ title, href }) =>
          href && (
            <HyperLink key={title} href={href} title={title} effect="opacity">
              <Text color="copyDarkBackground" fontSize="subtitle">
                {title}
              </Text>
            </HyperLink>
          ),
      )}
    </Row>
  );
}
