import { useRef } from 'react';
import { ScrollView } from 'react-native';
import { AnalyticsTabsModuleKey } from '#/analytics';
import { isAshkaroCasinoRegion } from '#/config/environment/regions';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isMobileDevice } from '#/config/platform/platformChecks';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { Footer } from '#/navigation/siteFooter/Footer';
import { useStateSelector } from '#/store/useStateSelector';
import { selectNumberOfPromotionHubScreenTabs, selectPromotionHubScreenTab } from '../../model/promotionSelectors';
import { PromotionHubTabKeys } from '../../model/promotionsSlice';
import { RewardsContainer } from '../../carousel/RewardsContainer';
import { WildcardHubBanner } from '../../wildcard/WildcardHubBanner';
import { PromotionDetails } from '../details/PromotionDetails';
import { PromotionsContainerHorizontal } from './PromotionsContainerHorizontal';
import { PromotionsContainerVertical } from './PromotionsContainerVertical';

const SPORTSBOOK_CONTAINER = 'SBK_PROMOHUB';
const CASINO_CONTAINER = 'CASINO_XSELL';

function CasinoPromotions() {
  const isAshkaro = isAshkaroCasinoRegion(useStateSelector(getSportsbookRegion));
  return <PromotionsContainerVertical pphContainer={isAshkaro ? 'ASHKARO_XSELL' : CASINO_CONTAINER} />;
}

function PromotionsHub() {
  const page = useRef<ScrollView>(null);
  const isLargeScreen = useDisplaySize() === DisplaySize.LARGE;
  const isInRow = useFeatureFlag(Flag.NOKK_HORIZONTAL_PROMOS);
  const SportsbookPromotions = isInRow ? PromotionsContainerHorizontal : PromotionsContainerVertical;
  const hasTabs = useStateSelector(selectNumberOfPromotionHubScreenTabs) > 1;
  const isCasino = useStateSelector(selectPromotionHubScreenTab) === PromotionHubTabKeys.CASINO;
  return (
    <>
      {hasTabs && (
        <NativeTabBar
          contentKey="promotions.promotionHubScreen"
          analyticsModuleKey={AnalyticsTabsModuleKey.PROMOTION_HUB}
        />
      )}
      <ScrollView ref={page} contentContainerStyle={{ flexGrow: 1 }}>
        <Column grow>
          {isCasino ? (
            <CasinoPromotions />
          ) : (
            <>
              <WildcardHubBanner />
              <RewardsContainer />
              <SportsbookPromotions pphContainer={SPORTSBOOK_CONTAINER} />
            </>
          )}
        </Column>
        {!isMobileDevice && (
          <Footer isLargeScreen={isLargeScreen} scrollToTop={() => page.current?.scrollTo({ y: 0, animated: false })} />
        )}
      </ScrollView>
    </>
  );
}

/** The customer's rewards and offers, or the one offer that a link names, in whatever case. */
export default function PromotionsScreen() {
  const params = useScreenRouteParams<Record<string, unknown>>();
  const named = Object.fromEntries(Object.entries(params).map(([name, value]) => [name.toLowerCase(), value]));
  const promoCode = typeof named.promocode === 'string' ? named.promocode : '';
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <Column fill backgroundColor="screen">
          {promoCode !== '' && <PromotionDetails key={promoCode} promoCode={promoCode} />}
          {promoCode === '' && (named.displaycasinoonly ? <CasinoPromotions /> : <PromotionsHub />)}
        </Column>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
