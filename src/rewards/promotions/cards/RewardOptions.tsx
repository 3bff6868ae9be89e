import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { CYORCardVariant } from '#/config/flags/variants';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { RewardDefinition } from '../../model/promotionRecord';
import { PROMO_IMAGE_HEIGHT } from '../promotionSizes';
import { RewardOptionCard } from './RewardOptionCard';

const CIRCLE = 40;
const RING = 0.8 * CIRCLE;

/** Between two rewards: one or the other. */
const ChooseYourRewardSeparator = () => (
  <Row
    absolute
    top={0}
    bottom={0}
    left={0}
    right={0}
    alignChildren="center"
    contentPosition="center"
    pointerEvents="none"
  >
    <Row
      width={CIRCLE}
      height={CIRCLE}
      borderRadius={CIRCLE}
      borderWidth={1}
      borderColor="generosityPromotional"
      backgroundColor="promotional"
      alignChildren="center"
      contentPosition="center"
    >
      <Row
        width={RING}
        height={RING}
        borderRadius={RING}
        borderWidth={1.5}
        borderColor="generosityLight"
        alignChildren="center"
        contentPosition="center"
      >
        <Text color="copyDarkBackground" fontSize="smallcopy" fontVariation="bold" maxFontSizeMultiplier={1}>
          {QVLocalisedString('generosity.chooseYourReward.promoCardSeparatorText')}
        </Text>
      </Row>
    </Row>
  </Row>
);

interface OptionsProps {
  definition: RewardDefinition | undefined;
  selectedId: string | undefined;
  onSelect(optionId: string): void;
}

/** The rewards that an offer lets the customer choose among. */
export function RewardOptions({ definition = {}, selectedId, onSelect }: OptionsProps) {
  const variant = useFeatureFlag(Multivariant.VESKO_CYOR_UI_UPDATE);
  const { options = {}, optionIds = Object.keys(options) } = definition;
  const known = optionIds.filter((optionId) => options[optionId]);
  const isPair = known.length === 2;
  // Among more than two, there is no room for what is said about each.
  const hasDescriptions = isPair && (variant && variant.value) !== CYORCardVariant.CONTROL;
  return (
    <Row
      minHeight={PROMO_IMAGE_HEIGHT}
      paddingX={8}
      paddingY={5}
      gap={6}
      backgroundColor="promotional"
      accessibilityRole="radiogroup"
      accessibilityLabel={QVLocalisedString('generosity.chooseYourReward.headerTitle')}
    >
      {known.map((optionId, index) => {
        const reward = options[optionId];
        return (
          reward && (
            <RewardOptionCard
              key={optionId}
              reward={reward}
              isLast={index === known.length - 1}
              hasDescription={hasDescriptions}
              isSelected={optionId === selectedId}
              onSelect={() => onSelect(optionId)}
            />
          )
        );
      })}
      {isPair && <ChooseYourRewardSeparator />}
    </Row>
  );
}
