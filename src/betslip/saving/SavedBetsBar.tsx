import { useState } from 'react';
import { EventCategories, EventLabel, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { Modal } from '#/design-system/sheets/modal/Modal';
import { RowDivider } from '#/design-system/sportsbook';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { fullWidthButton } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { InformationButton } from '#/design-system/sportsbook/buttons/InformationButton';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { CheckItem } from '../help/CheckItem';

interface SavedBetInformationModalProps {
  isVisible: boolean;
  closeModal(): void;
}

/** How bets are kept for later. */
function SavedBetInformationModal({ isVisible, closeModal }: SavedBetInformationModalProps) {
  const copy = QVLocalisedString('savedBetsContainer.modal');
  return (
    <Modal isVisible={isVisible} fullWidth={false} touchableWithoutFeedback onTapOutside={closeModal}>
      <Column shrink marginY="large" padding="base" gap="base" backgroundColor="plain" borderRadius="default">
        <ScrollView style={{ flexGrow: 0, flexShrink: 1 }}>
          <Column gap="base">
            <Column alignChildren="center">
              <Icon name="save" size={48} fill="primary" />
            </Column>
            <Text fontSize="title" fontVariation="bold" color="heading" accessibilityRole="header">
              {copy.HeaderOne}
            </Text>
            <Text lineHeight="large">{copy.bodyOne}</Text>
            <CheckItem>{copy.bodyTwo}</CheckItem>
            <CheckItem>{copy.bodythree}</CheckItem>
            <CheckItem>{copy.bodyFour}</CheckItem>
          </Column>
        </ScrollView>
        <Button {...fullWidthButton} type="secondary" text={copy.mainButton} onInteraction={closeModal} />
      </Column>
    </Modal>
  );
}

interface SavedBetsBarProps {
  onToggle(): void;
  selectionIsSaved: boolean;
  isSaving: boolean;
  /** Of analytics. */
  module: string;
}

/** Takes the bet off the betslip and keeps it for later. */
export function SavedBetsBar({ onToggle, selectionIsSaved, isSaving, module }: SavedBetsBarProps) {
  const { analytics } = useDependencies();
  const [isExplained, setIsExplained] = useState(false);
  const label = QVLocalisedString('betSlipContainer.savedBets.label');
  function explain() {
    analytics.log(EventNames.SAVED_BET_INFO_ICON_CLICKED, {
      eventCategory: EventCategories.BET,
      eventLabel: EventLabel.SAVED_BETS,
      module,
    });
    setIsExplained(true);
  }
  return (
    <>
      <Row alignChildren="center" height={44} backgroundColor="plain" paddingLeft="screenEdge" testID="save-bets-bar">
        <Text>{label}</Text>
        <InformationButton
          accessibilityLabel={QVLocalisedString('accessibility.informationWithPrefix', { prefixText: label })}
          testID="save-bets-icon"
          onInteraction={explain}
        />
        <Row fill />
        <Touchable
          width={56}
          height={44}
          alignChildren="center"
          contentPosition="center"
          accessibilityRole="button"
          accessibilityLabel={label}
          accessibilityHint={QVLocalisedString('betSlipContainer.savedBets.accessibility.hint')}
          accessibilityState={{ selected: selectionIsSaved, busy: isSaving }}
          onInteraction={onToggle}
        >
          {isSaving ? (
            <ProgressView />
          ) : (
            <Icon name={selectionIsSaved ? 'bookmarkFill' : 'bookmark'} size={24} fill="link" />
          )}
        </Touchable>
      </Row>
      <RowDivider fullWidth />
      <SavedBetInformationModal isVisible={isExplained} closeModal={() => setIsExplained(false)} />
    </>
  );
}
