import { useState } from 'react';
import { ModuleNames } from '#/analytics';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { PromotionRecord } from '../../model/promotionRecord';
import { getConfirmedReward, isComingSoon } from '../../model/promotionState';
import { ConfirmedReward } from '../cards/ConfirmedReward';
import { getRewardOptionTitle } from '../cards/rewardOptionTexts';
import { useLocationCheck } from '../optIn/useLocationCheck';
import { useOptInPromotion } from '../optIn/useOptInPromotion';
import { ChooseYourRewardBody } from './ChooseYourRewardBody';
import { ChooseYourRewardFooter } from './ChooseYourRewardFooter';
import { ChooseYourRewardHeader } from './ChooseYourRewardHeader';

interface ChooseYourRewardModalContentProps {
  promotion: PromotionRecord;
  onClose(): void;
}

/** The choice is for good: once it is confirmed, the reward alone stays, and the button leads back. */
export function ChooseYourRewardModalContent({ promotion, onClose }: ChooseYourRewardModalContentProps) {
  const { promoCode, title, name, customerPromotionState } = promotion;
  const definition = customerPromotionState?.rewardDefinition;
  const { options = {}, optionIds = Object.keys(options) } = definition ?? {};
  const [selectedId, setSelectedId] = useState<string>();
  const { isLocated, locationButton } = useLocationCheck();
  const { optIn, isLoading } = useOptInPromotion({ promoCode, module: ModuleNames.CHOOSE_YOUR_REWARD });

  const confirmed = getConfirmedReward(definition);
  const rewardChoices = optionIds.flatMap((optionId) => {
    const reward = options[optionId];
    if (!reward) return [];
    const { type, description = '' } = reward;
    return [{ optionId, type, heading: getRewardOptionTitle(reward) || description, description }];
  });

  function getButton() {
    if (confirmed) return { text: QVLocalisedString('modal.doneButton.title'), press: onClose };
    if (!isLocated) return { text: locationButton.text, press: locationButton.onInteraction };
    return { text: QVLocalisedString('generosity.chooseYourReward.confirm'), press: () => void optIn(selectedId) };
  }
  const { text, press } = getButton();
  const header = <ChooseYourRewardHeader promotion={promotion} isConfirmed={confirmed !== undefined} />;
  return (
    <Column fill backgroundColor="content">
      <ModalHeader title={title || name || promoCode} closeButtonAction={onClose} />
      {confirmed ? (
        <Column fill>
          {header}
          <Column margin="small" borderRadius={6} overflow="hidden">
            <ConfirmedReward reward={confirmed} />
          </Column>
        </Column>
      ) : (
        <ChooseYourRewardBody
          header={header}
          rewardChoices={rewardChoices}
          selectedChooseYourRewardId={selectedId}
          handleSelectingChooseYourReward={setSelectedId}
          disabled={isLoading || isComingSoon(promotion)}
        />
      )}
      <ChooseYourRewardFooter
        text={text}
        isLoading={isLoading}
        isDisabled={!confirmed && (isLoading || selectedId === undefined || isComingSoon(promotion))}
        handleOnInteractionConfirmationButton={press}
      />
    </Column>
  );
}
