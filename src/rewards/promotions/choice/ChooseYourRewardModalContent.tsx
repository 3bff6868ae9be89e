import { useState } from 'react';
import { ModuleNames } from '#/analytics';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { PromotionRecord } from '../../model/promotionRecord';
import { getConfirmedReward, hasOptedIn, isComingSoon } from '../../model/promotionState';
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

/** The choice is for good: once it is confirmed, the page shows it and the button leads back. */
export function ChooseYourRewardModalContent({ promotion, onClose }: ChooseYourRewardModalContentProps) {
  const { promoCode, title, name, customerPromotionState } = promotion;
  const {
    options = {},
    optionIds = Object.keys(options),
    defaultChoiceId,
  } = customerPromotionState?.rewardDefinition ?? {};
  const [selectedId, setSelectedId] = useState(defaultChoiceId);
  const { isLocated, locationButton } = useLocationCheck();
  const { optIn, isLoading } = useOptInPromotion({ promoCode, module: ModuleNames.CHOOSE_YOUR_REWARD });

  const isConfirmed = getConfirmedReward(customerPromotionState?.rewardDefinition) !== undefined;
  const isDecided = isConfirmed || hasOptedIn(customerPromotionState);
  const rewardChoices = optionIds.flatMap((optionId) => {
    const reward = options[optionId];
    if (!reward) return [];
    const { type, description = '' } = reward;
    const heading = getRewardOptionTitle(reward) || description;
    return [{ optionId, type, heading, description }];
  });

  function getButton() {
    if (isDecided) return { text: QVLocalisedString('generosity.chooseYourReward.confirmedRewardCTA'), press: onClose };
    if (!isLocated) return { text: locationButton.text, press: locationButton.onInteraction };
    return { text: QVLocalisedString('generosity.chooseYourReward.confirm'), press: () => void optIn(selectedId) };
  }
  const { text, press } = getButton();
  return (
    <Column fill backgroundColor="content">
      <ModalHeader title={title || name || promoCode} closeButtonAction={onClose} />
      <ChooseYourRewardBody
        header={<ChooseYourRewardHeader promotion={promotion} />}
        rewardChoices={rewardChoices}
        selectedChooseYourRewardId={isDecided ? defaultChoiceId : selectedId}
        handleSelectingChooseYourReward={setSelectedId}
        disabled={isDecided || isLoading}
      />
      <ChooseYourRewardFooter
        text={text}
        isLoading={isLoading}
        isDisabled={isLoading || (!isDecided && (selectedId === undefined || isComingSoon(promotion)))}
        handleOnInteractionConfirmationButton={press}
      />
    </Column>
  );
}
