import { Row } from '#/design-system/sportsbook/layout/Row';
import type { RewardDefinition } from '../../model/promotionRecord';
import { PROMO_IMAGE_HEIGHT } from '../promotionSizes';
import { RewardOptionCard } from './RewardOptionCard';

interface OptionsProps {
  definition: RewardDefinition;
  selectedId: string | undefined;
  onSelect(optionId: string): void;
}

/** The rewards that an offer lets the customer choose among. */
export function RewardOptions({ definition, selectedId, onSelect }: OptionsProps) {
  const { options = {}, optionIds = Object.keys(options) } = definition;
  return (
    <Row
      height={PROMO_IMAGE_HEIGHT}
      padding={6}
      gap="smaller"
      backgroundColor="promotional"
      accessibilityRole="radiogroup"
      accessibilityLabel={QVLocalisedString('generosity.chooseYourReward.headerTitle')}
    >
      {optionIds.map((optionId) => {
        const reward = options[optionId];
        return (
          reward && (
            <RewardOptionCard
              key={optionId}
              reward={reward}
              isSelected={optionId === selectedId}
              onSelect={() => onSelect(optionId)}
            />
          )
        );
      })}
    </Row>
  );
}
