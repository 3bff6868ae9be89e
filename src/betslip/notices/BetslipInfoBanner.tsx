/*
 * Shows a dismissible banner and, on a press, a modal that explains it. Whether the banner is
 * there is up to the owner through `isBannerVisible`; only whether the modal is open is kept here.
 * Presses are reported by callbacks, so a dismissal leaves the banner in place until the owner
 * changes that prop. Closing the modal by its cross or by a tap outside reports nothing, whereas
 * its button reports `onModalDismiss`.
 */
import { useState } from 'react';
import LocalisedString from '#/config/copy/LocalisedString';
import { Modal } from '#/design-system/sheets/modal/Modal';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { fullWidthButton } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { CloseButton } from '#/design-system/sportsbook/buttons/CloseButton';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';

/**
 * Two ways out with different results: the cross and a tap outside lead to `onClose`, the button
 * to `onDismiss`.
 */
interface BetslipInfoBannerModalProps {
  isVisible: boolean;
  /** The customer has read it and may want to see the banner again. */
  onClose(): void;
  /** The customer is done with banner and explanation. */
  onDismiss(): void;
}

/** What the banner is about. */
const BetslipInfoBannerModal = ({ isVisible, onClose, onDismiss }: BetslipInfoBannerModalProps) => (
  <Modal isVisible={isVisible} touchableWithoutFeedback onTapOutside={onClose}>
    <Column marginX="screenEdge" padding="base" gap="base" backgroundColor="plain" borderRadius="default">
      <CloseButton alignSelf="end" margin={-10} onInteraction={onClose} />
      <Text textAlign="center" lineHeight="large">
        {LocalisedString('betslip.globalSelectionsInfo.modalText')}
      </Text>
      <Button
        {...fullWidthButton}
        text={LocalisedString('betslip.globalSelectionsInfo.dismissButtonText')}
        onInteraction={onDismiss}
      />
    </Column>
  </Modal>
);

export const betslipBannerInteractionTestId = 'betslip-banner-interaction';

/**
 * `onDismissInteraction` comes from the banner's own button and `onModalDismiss` from the one in
 * the modal, so the owner can tell them apart. To make both end the banner, it has to handle both.
 */
interface BetslipInfoBannerProps {
  isBannerVisible: boolean;
  onInteraction(): void;
  onDismissInteraction(): void;
  onModalDismiss(): void;
}

/** Tells once what the betslip holds. The owner takes it away for good. */
export function BetslipInfoBanner(props: BetslipInfoBannerProps) {
  const { isBannerVisible, onInteraction, onDismissInteraction, onModalDismiss } = props;
  // Stands before the early return, as hooks must. The state therefore outlives a hidden banner
  // for as long as the component stays mounted.
  const [isModalVisible, setIsModalVisible] = useState(false);
  if (!isBannerVisible) return null;

  // Makes a handler instead of being one: `closeAnd()` only closes, `closeAnd(onModalDismiss)`
  // closes and then reports. Closing also matters for the banner's own button, since an open modal
  // would otherwise be back if the owner showed the banner again.
  const closeAnd = (report?: () => void) => () => {
    setIsModalVisible(false);
    report?.();
  };
  // Reports each press, whichever way the modal is switched. The updater form takes the latest
  // state, so two presses in quick succession cancel out.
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
          minHeight={49}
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
          minHeight={49}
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
