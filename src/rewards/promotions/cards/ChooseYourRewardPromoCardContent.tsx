import { useState } from 'react';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { withoutMargins } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import type { RewardDefinition } from '../../model/promotionRecord';
import { OptinButton } from '../optIn/OptinButton';
import { PROMO_BUTTON_BOX_HEIGHT } from '../promotionSizes';
import { PromoImage } from './PromoImage';
import type { PromoCardContentProps } from './RegularPromoCardContent';
import { RewardOptions } from './RewardOptions';

export const isChooseYourRewardPromotion = (definition: RewardDefinition | undefined) =>
  Object.keys(definition?.options ?? {}).length > 0;

/** An offer with several rewards: the customer sees them in place of the picture, picks one and opts in with it. */
export function ChooseYourRewardPromoCardContent({ promotion, ...place }: PromoCardContentProps) {
  const [isChoosing, setIsChoosing] = useState(false);
  const [selectedId, setSelectedId] = useState<string>();
  const isCustomer = useStateSelector(isLoggedIn);
  const { hasAccepted, rewardDefinition: definition = {} } = promotion.customerPromotionState ?? {};
  const taken = hasAccepted ? definition.options?.[definition.defaultChoiceId ?? ''] : undefined;
  const canChoose = isCustomer && !hasAccepted;
  const shape = { width: 144, height: 34 } as const;
  return (
    <>
      {isChoosing && canChoose ? (
        <RewardOptions definition={definition} selectedId={selectedId} onSelect={setSelectedId} />
      ) : (
        <PromoImage promotion={promotion} {...place} />
      )}
      <Row height={PROMO_BUTTON_BOX_HEIGHT} alignChildren="center" paddingX="siblingSpace" gap="siblingSpace">
        <Column fill>
          <Text fontSize="smallcopy" fontVariation="bold" numberOfLines={2}>
            {taken?.description ?? QVLocalisedString('generosity.chooseYourReward.headerTitle')}
          </Text>
        </Column>
        {canChoose && !isChoosing ? (
          <Button
            {...shape}
            {...withoutMargins}
            text={QVLocalisedString('generosity.chooseYourReward.seeRewards')}
            onInteraction={() => setIsChoosing(true)}
          />
        ) : (
          <OptinButton
            promotion={promotion}
            module={place.module}
            position={place.position}
            optionId={selectedId}
            disableButton={selectedId === undefined}
            layout={shape}
          />
        )}
      </Row>
    </>
  );
}
