import { useState } from 'react';
import LocalisedString from '#/config/copy/LocalisedString';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { BetslipInfoBannerModal } from './BetslipInfoBannerModal';

export const betslipBannerInteractionTestId = 'betslip-banner-interaction';

interface BetslipInfoBannerProps {
  isBannerVisible: boolean;
  onInteraction(): void;
  onDismissInteraction(): void;
  onModalDismiss(): void;
}

/** Tells once what the betslip holds. The owner takes it away for good. */
export function BetslipInfoBanner(props: BetslipInfoBannerProps) {
  const { isBannerVisible, onInteraction, onDismissInteraction, onModalDismiss } = props;
  const [isModalVisible, setIsModalVisible] = useState(false);
  if (!isBannerVisible) return null;

  const closeAnd = (report?: () => void) => () => {
    setIsModalVisible(false);
    report?.();
  };
  function explain() {
    setIsModalVisible((isVisible) => !isVisible);
    onInteraction();
  }
  return (
    <>
      <BetslipInfoBannerModal isVisible={isModalVisible} onClose={closeAnd()} onDismiss={closeAnd(onModalDismiss)} />
      <Row backgroundColor="infoSubtle" alignChildren="stretch">
        <Touchable
          fill
          direction="row"
          minHeight={44}
          alignChildren="center"
          gap="smaller"
          paddingX="screenEdge"
          accessibilityRole="button"
          testID={betslipBannerInteractionTestId}
          onInteraction={explain}
        >
          <Text shrink fontSize="smallcopy">
            {LocalisedString('betslip.globalSelectionsInfo.bannerText')}
          </Text>
          <Icon name="information" size={16} fill="link" />
        </Touchable>
        <Touchable
          minHeight={44}
          contentPosition="center"
          paddingX="screenEdge"
          accessibilityRole="button"
          onInteraction={closeAnd(onDismissInteraction)}
        >
          <Text fontSize="smallcopy" fontVariation="bold" color="primary">
            {LocalisedString('betslip.globalSelectionsInfo.dismissButtonText')}
          </Text>
        </Touchable>
      </Row>
    </>
  );
}
