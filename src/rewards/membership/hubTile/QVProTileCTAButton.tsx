import { Button } from '#/design-system/sportsbook/buttons/Button';
import { fullWidthButton } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

interface QVProTileCTAButtonProps {
  callToAction: string;
  callToActionSubtitle?: string;
  onInteraction(): void;
}

/** The way from the hub's tile to the membership. */
export const QVProTileCTAButton = ({ callToAction, callToActionSubtitle, onInteraction }: QVProTileCTAButtonProps) => (
  <Button
    type="qvPro"
    {...fullWidthButton}
    marginTop="base"
    accessibilityLabel={[callToAction, callToActionSubtitle].filter(Boolean).join(', ')}
    onInteraction={onInteraction}
  >
    <Column shrink alignChildren="center" marginLeft="small" marginRight="base">
      <Text color="qvProInterstitial" fontVariation="bold" numberOfLines={1}>
        {callToAction}
      </Text>
      {callToActionSubtitle && (
        <Text color="qvProInterstitial" fontSize="tinylabel" fontVariation="bold" letterSpacing={1} numberOfLines={1}>
          {callToActionSubtitle}
        </Text>
      )}
    </Column>
    <Row absolute right="small">
      <Icon name="arrowRight" size={12} fill="qvProInterstitial" />
    </Row>
  </Button>
);
