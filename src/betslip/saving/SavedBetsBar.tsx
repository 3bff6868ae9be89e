import { useState } from 'react';
import { EventCategories, EventLabel, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { RowDivider } from '#/design-system/sportsbook';
import { InformationButton } from '#/design-system/sportsbook/buttons/InformationButton';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { BetslipHelpModal } from '../help/BetslipHelpModal';
import { CheckItem } from '../help/CheckItem';

interface SavedBetInformationModalProps {
  isVisible: boolean;
  closeModal(): void;
}

/** How bets are kept for later. */
function SavedBetInformationModal({ isVisible, closeModal }: SavedBetInformationModalProps) {
  const copy = QVLocalisedString('savedBetsContainer.modal');
  return (
    <BetslipHelpModal
      isVisible={isVisible}
      copy={{ header: copy.HeaderOne, subtitle: copy.bodyOne, body: [copy.bodyTwo, copy.bodythree, copy.bodyFour] }}
      renderBodyItem={(text) => <CheckItem>{text}</CheckItem>}
      primaryButtonText={copy.mainButton}
      primaryButtonType="secondary"
      onDismiss={closeModal}
    >
      <Icon name="save" size={48} fill="primary" />
    </BetslipHelpModal>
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
