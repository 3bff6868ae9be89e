import { useState } from 'react';
import { ModuleNames } from '#/analytics';
import { RadioButtonGroup } from '#/design-system/shared/selection/RadioButtonGroup';
import { fullWidthButton } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { PromotionRecord } from '../../model/promotionRecord';
import {
  getConfirmedReward,
  getOptInOptions,
  hasOptedIn,
  isChooseYourRewardPromotion,
  isNotOptedInPromotionWithOptInOptions,
} from '../../model/promotionState';
import { ConfirmedReward } from '../cards/ConfirmedReward';
import { RewardOptions } from '../cards/RewardOptions';
import { OptinButton } from '../optIn/OptinButton';

interface ChoiceProps {
  state: PromotionRecord['customerPromotionState'];
  selectedId: string | undefined;
  onSelect(optionId: string): void;
}

/** What the offer is to apply to; it stays as it was when the customer opted in. */
function OptInChoice({ state, selectedId, onSelect }: ChoiceProps) {
  const { available = [], selected } = getOptInOptions(state) ?? {};
  const isDecided = hasOptedIn(state);
  if (available.length === 0) return null;
  return (
    <RadioButtonGroup
      radioButtonData={available.map(({ id, value }) => ({ id, label: value, disabled: isDecided }))}
      // What was chosen while the offer was being taken came too late.
      checkedId={(isDecided && selected?.id) || selectedId}
      paddingTop={0}
      // The service takes nothing but a text for an option.
      onInteraction={(id: unknown) => typeof id === 'string' && onSelect(id)}
    />
  );
}

/** Takes the offer, with what the customer chooses where there is a choice. */
export function PromotionOptInContent({ promotion }: { promotion: PromotionRecord }) {
  const state = promotion.customerPromotionState;
  const definition = state?.rewardDefinition;
  const confirmed = getConfirmedReward(definition);
  const hasRewards = isChooseYourRewardPromotion(definition);
  // Which reward it is to be, the customer alone says: it is theirs for good.
  const [selectedId, setSelectedId] = useState(hasRewards ? undefined : getOptInOptions(state)?.selected?.id);
  const hasChoice = hasRewards || isNotOptedInPromotionWithOptInOptions(state);
  return (
    <Column gap="base" paddingBottom="base">
      {confirmed && <ConfirmedReward reward={confirmed} />}
      {hasRewards && !hasOptedIn(state) && (
        <RewardOptions definition={definition} selectedId={selectedId} onSelect={setSelectedId} />
      )}
      <OptInChoice state={state} selectedId={selectedId} onSelect={setSelectedId} />
      <Column alignSelf="center" width="60%" maxWidth={280}>
        <OptinButton
          promotion={promotion}
          module={ModuleNames.PROMO_HUB_OFFER}
          optionId={selectedId}
          isChoiceInPlace
          disableButton={hasChoice && selectedId === undefined}
          isPromoDetailsPage
          layout={{ ...fullWidthButton, fontSize: 'subheading' }}
        />
      </Column>
    </Column>
  );
}
