/*
 * Keeps one visibility flag for the modal that says the betslip is full, and draws that modal next
 * to the children. Components below receive only the setter, through MaxSelectionsContext, while
 * the flag and the session's limit stay here and reach the modal as props.
 */
import { type ReactNode, useState } from 'react';
import { Modal } from '#/design-system/sheets/modal/Modal';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { CloseButton } from '#/design-system/sportsbook/buttons/CloseButton';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { MaxSelectionsContext } from './MaxSelectionsContext';

interface MaxSelectionsModalProps {
  isVisible: boolean;
  setIsVisible(isVisible: boolean): void;
  maxSelectionsLimit: number;
}

function MaxSelectionsModal({ isVisible, setIsVisible, maxSelectionsLimit }: MaxSelectionsModalProps) {
  // Tapping outside, the cross and the button all end here, so each of them does no more than
  // lower the provider's flag.
  const close = () => setIsVisible(false);
  return (
    <Modal isVisible={isVisible} fullWidth={false} onTapOutside={close} touchableWithoutFeedback>
      <Column backgroundColor="content" borderRadius="default" padding="base">
        <Row alignChildren="center">
          <Text fill fontSize="modal" fontVariation="bold" color="heading" accessibilityRole="header">
            {QVLocalisedString('obp.maxSelectionsModal.header')}
          </Text>
          <CloseButton accessibilityLabel={QVLocalisedString('obp.bottomSheet.closeAction')} onInteraction={close} />
        </Row>
        <Text>{QVLocalisedString('obp.maxSelectionsModal.body', { maxSelectionsLimit })}</Text>
        <Row contentPosition="end" marginTop="base">
          <Button type="tertiary" text={QVLocalisedString('obp.maxSelectionsModal.buttonText')} onInteraction={close} />
        </Row>
      </Column>
    </Modal>
  );
}

/** Around all choices that share a betslip: it tells when that is full. */
export function MaxSelectionsProvider({ children }: { children: ReactNode }) {
  const [isVisible, setIsVisible] = useState(false);
  // Read from the store here, so whoever opens the modal need not know the limit or pass it along.
  const maxSelectionsLimit = useStateSelector(({ session }) => session.selectionsLimit);
  // The setter in the context is React's own state setter, which keeps its identity between
  // renders, so an effect below can depend on it without running again.
  return (
    <MaxSelectionsContext value={{ setIsMaxSelectionsModalVisible: setIsVisible }}>
      <MaxSelectionsModal {...{ isVisible, setIsVisible, maxSelectionsLimit }} />
      {children}
    </MaxSelectionsContext>
  );
}
