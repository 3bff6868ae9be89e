import type { ReactNode } from 'react';
import { getRacingXSell } from '#/config/staticConfig/siteDataSelectors';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { HyperLink } from '../../links/HyperLink';
import { alertActions } from '../../model/alertSlice';
import { getCasinoAlertConfig, useCasinoSettings } from '../../products/casinoTransfer';

const Label = ({ children }: { children: ReactNode }) => (
  <Text color="copyDarkBackground" fontSize="subtitle">
    {children}
  </Text>
);

/** The web sites of the other products that the region's customers may use. */
export function XSellLinks() {
  const racingTitle = QVLocalisedString('app.tabs.racing');
  const racing = useStateSelector(getRacingXSell);
  return (
    <Row alignChildren="center" gap="base">
      <CasinoLink />
      {racing?.webLink && (
        <HyperLink href={racing.webLink} title={racingTitle} effect="opacity">
          <Label>{racingTitle}</Label>
        </HyperLink>
      )}
    </Row>
  );
}

/** The customer is told who answers for the casino while it takes the place of this site. */
function CasinoLink() {
  const dispatch = useStoreDispatch();
  const casino = useCasinoSettings();
  if (!casino?.webLink) return null;
  // The sportsbook's logo needs another one beside it, or the customer would seem to go there.
  const hasSecondLogo = Boolean(casino.transfer?.into?.partnerLogo);
  return (
    <Touchable
      effect="opacity"
      accessibilityRole="link"
      anchor={{ href: casino.webLink }}
      onInteraction={() => dispatch(alertActions.showAlert(getCasinoAlertConfig(hasSecondLogo, casino)))}
    >
      <Label>{QVLocalisedString('app.tabs.casino')}</Label>
    </Touchable>
  );
}
