import { useState } from 'react';
import { EventNames } from '#/analytics';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { RouteNames } from '#/config/routes/routeNames';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { withoutMargins } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { LinkAsButton } from '#/navigation/links/LinkAsButton';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { getConfirmedReward, hasOptedIn } from '../../model/promotionState';
import { OptinButton } from '../optIn/OptinButton';
import { logPromotionOptionToggleAnalyticsThunk } from '../promotionAnalytics';
import {
  LEAST_CHOICE_BUTTON_HEIGHT,
  PROMO_BUTTON_BOX_HEIGHT,
  promoButton,
  promoButtonInSheet,
} from '../promotionSizes';
import { ConfirmedReward } from './ConfirmedReward';
import { PromoImage } from './PromoImage';
import type { PromoCardContentProps } from './RegularPromoCardContent';
import { RewardOptions } from './RewardOptions';
import { TimeLeft } from './TimeLeft';

/** An offer with several rewards: the customer sees them in place of the picture, picks one and opts in with it. */
export function ChooseYourRewardPromoCardContent({ promotion, sheet, ...place }: PromoCardContentProps) {
  const dispatch = useStoreDispatch();
  const [isChoosing, setIsChoosing] = useState(false);
  const [selectedId, setSelectedId] = useState<string>();
  const isCustomer = useStateSelector(isLoggedIn);
  const { promoCode, title = promotion.name ?? '', customerPromotionState } = promotion;
  const definition = customerPromotionState?.rewardDefinition;
  const confirmed = getConfirmedReward(definition);
  const canChoose = isCustomer && !hasOptedIn(customerPromotionState);
  const areOptionsShown = canChoose && isChoosing;
  const button = { ...(sheet ? promoButtonInSheet : promoButton), minHeight: LEAST_CHOICE_BUTTON_HEIGHT };
  const moreInfo = QVLocalisedString('generosity.chooseYourReward.moreInfo');
  const seeRewards = QVLocalisedString('generosity.chooseYourReward.seeRewards');

  function showOptions() {
    setIsChoosing(true);
    const eventName = EventNames.CHOOSE_YOUR_REWARD_PROMO_DETAILS_OPENED;
    dispatch(logPromotionOptionToggleAnalyticsThunk({ eventName, promoId: promoCode }));
  }
  return (
    <>
      {areOptionsShown && <RewardOptions definition={definition} selectedId={selectedId} onSelect={setSelectedId} />}
      {confirmed && <ConfirmedReward reward={confirmed} />}
      {!areOptionsShown && !confirmed && <PromoImage promotion={promotion} {...place} />}
      <Row height={PROMO_BUTTON_BOX_HEIGHT} alignChildren="center" paddingX="siblingSpace" gap="siblingSpace">
        <Column fill>
          {areOptionsShown || confirmed ? (
            // The picture, which leads there otherwise, has made room.
            <LinkAsButton
              {...withoutMargins}
              {...button}
              width="100%"
              type="naked"
              text={moreInfo}
              accessibilityLabel={`${moreInfo}: ${title}`}
              route={RouteNames.PROMOTION_DETAILS}
              parameters={{ promoCode }}
            />
          ) : (
            <TimeLeft promotion={promotion} />
          )}
        </Column>
        {canChoose && !isChoosing ? (
          <Button
            {...withoutMargins}
            {...button}
            type="chooseYourReward"
            text={seeRewards}
            accessibilityLabel={`${seeRewards}: ${title}`}
            onInteraction={showOptions}
          />
        ) : (
          <OptinButton
            promotion={promotion}
            module={place.module}
            position={place.position}
            sheet={sheet}
            optionId={selectedId}
            isChoiceInPlace
            disableButton={selectedId === undefined}
            layout={button}
          />
        )}
      </Row>
    </>
  );
}
