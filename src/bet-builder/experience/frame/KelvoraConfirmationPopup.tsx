/*
 * Asks whether to leave the bet builder or stay, with a checkbox to stop the question. The
 * checkbox only changes state here; a button then logs the answer, hands the state to closePopup
 * and, if the customer leaves, goes back. The owner decides about visibility and remembers the
 * wish.
 */
import { useState } from 'react';
import { OBP_SOURCE } from '#/analytics/bets';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Modal } from '#/design-system/sheets/modal/Modal';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Checkbox } from '#/design-system/sportsbook/inputs/Checkbox';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useNavigation } from '#/navigation/router/useNavigation';

interface KelvoraConfirmationPopupProps {
  isVisible: boolean;
  closePopup(shouldStopAsking: boolean): void;
}

/** Asks who leaves the bet builder with selections. Only an answer closes it. */
export function KelvoraConfirmationPopup({ isVisible, closePopup }: KelvoraConfirmationPopupProps) {
  // This key gives an object with all the texts of the popup, not a single string.
  const { analytics } = useDependencies();
  const { goBackWithinSite } = useNavigation();
  // Ticking the box does nothing by itself: it counts once a button is pressed, whichever of the
  // two that is.
  const [isDismissed, setIsDismissed] = useState(false);
  const copy = QVLocalisedString('obp.kelvora.closeModal');

  // The parameter is also the text that is logged, so renaming a value changes the analytics. With
  // the box ticked and nevermind_stay pressed, it logs isDismissed as true, calls closePopup(true)
  // and stays on the page.
  function answer(linkText: 'leave_kelvora' | 'nevermind_stay') {
    analytics.log(EventNames.KELVORA_EXIT_MODAL_CTA_CLICKED, () => ({
      module: OBP_SOURCE.KELVORA,
      linkText,
      isDismissed,
    }));
    closePopup(isDismissed);
    // Goes back directly and not through the frame's own close handler, which would log another
    // closing and could ask again. It comes after closePopup, so the wish is stored before the
    // page is left.
    if (linkText === 'leave_kelvora') goBackWithinSite();
  }
  return (
    <Modal isVisible={isVisible} fullWidth={false}>
      <Column padding="base" gap="siblingSpace" backgroundColor="content" borderRadius="default">
        <Row contentPosition="center">
          <Icon name="kelvora" />
        </Row>
        <Text fontSize="subheading" fontVariation="bold" color="heading" textAlign="center" accessibilityRole="header">
          {copy.header}
        </Text>
        <Text textAlign="center">{copy.body}</Text>
        <Button type="secondary" fill text={copy.primaryButtonText} onInteraction={() => answer('leave_kelvora')} />
        <Button type="naked" fill text={copy.secondaryButtonText} onInteraction={() => answer('nevermind_stay')} />
        <Row alignChildren="center" contentPosition="center">
          <Checkbox initialValue={false} onValueChange={setIsDismissed} accessibilityLabel={copy.dismissLabel} />
          <Text shrink aria-hidden>
            {copy.dismissLabel}
          </Text>
        </Row>
      </Column>
    </Modal>
  );
}
