import { EventNames } from '#/analytics';
import { isWeb } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { LinkAsButton } from '#/navigation/links/LinkAsButton';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { PromotionRecord } from '../../model/promotionRecord';
import { TimeLeft } from '../cards/TimeLeft';
import { logPromotionOptionToggleAnalyticsThunk } from '../promotionAnalytics';

const copy = 'generosity.chooseYourReward';

interface ChooseYourRewardHeaderProps {
  promotion: PromotionRecord;
  /** The customer has chosen. */
  isConfirmed: boolean;
}

/** What the page is for, until when, and the way to all about the offer. */
export function ChooseYourRewardHeader({ promotion, isConfirmed }: ChooseYourRewardHeaderProps) {
  const dispatch = useStoreDispatch();
  const { promoCode } = promotion;
  const moreInfo = QVLocalisedString(`${copy}.moreInfo`);
  const logPress = (linkUrl: string, linkText: string) =>
    dispatch(
      logPromotionOptionToggleAnalyticsThunk({
        eventName: EventNames.CHOOSE_YOUR_REWARD_PROMO_LEARN_MORE_CLICKED,
        promoId: promoCode,
        linkUrl,
        linkText,
      }),
    );
  return (
    <Column
      alignChildren="center"
      gap="smaller"
      paddingX={12}
      paddingTop="small"
      {...(!isWeb && { borderBottomWidth: 1, borderBottomColor: 'modal' })}
    >
      <Icon name="chooseYourRewardSet" />
      <Text fontSize="heading" fontVariation="bold" color="contentStrong" textAlign="center" accessibilityRole="header">
        {QVLocalisedString(`${copy}.${isConfirmed ? 'confirmedRewardCTA' : 'headerTitle'}`)}
      </Text>
      <Text color="subCopy" textAlign="center">
        {QVLocalisedString(`${copy}.${isConfirmed ? 'confirmedBody' : 'body'}`)}
      </Text>
      {!isConfirmed && <TimeLeft promotion={promotion} isInLine />}
      <LinkAsButton
        type="naked"
        marginTop={0}
        icon="information"
        iconSize={12}
        text={moreInfo}
        title={moreInfo}
        accessibilityLabel={moreInfo}
        route={RouteNames.PROMOTION_DETAILS}
        parameters={{ promoCode }}
        analyticsHandler={logPress}
      />
    </Column>
  );
}
