/*
 * Chooses what the promotions screen shows from its route parameters and sets it in the common
 * screen frame. A named offer comes first, then the hub with its tabs, then the casino's offers on
 * their own. Both lists scroll inside ScrollingPage, which can end with the site's footer.
 */
import { type ReactNode, useRef } from 'react';
import { type ScrollView as NativeScrollView } from 'react-native';
import { AnalyticsTabsModuleKey } from '#/analytics';
import { isMobileDevice } from '#/config/platform/platformChecks';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { NativeTabBar } from '#/navigation/contentTabs/NativeTabBar';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { Footer } from '#/navigation/siteFooter/Footer';
import { PromotionDetails } from '../details/PromotionDetails';
import { usePromotionParams } from '../usePromotionParams';
import { CasinoPromotionsContainer, PromotionsHub } from './PromotionsHub';

/** On a desk's browser the site's footer ends the page. */
function ScrollingPage({ hasFooter = false, children }: { hasFooter?: boolean; children: ReactNode }) {
  // Lets the footer send the page back to its top; the optional call does nothing while no scroll
  // view is mounted.
  const page = useRef<NativeScrollView>(null);
  const isLargeScreen = useDisplaySize() === DisplaySize.LARGE;
  // The content grows to at least the height of the view, so a short list still pushes the footer
  // to the bottom.
  return (
    <ScrollView ref={page} scrollEventThrottle={16} contentContainerStyle={{ flexGrow: 1 }}>
      <Column grow>{children}</Column>
      {hasFooter && (
        <Footer isLargeScreen={isLargeScreen} scrollToTop={() => page.current?.scrollTo({ y: 0, animated: false })} />
      )}
    </ScrollView>
  );
}

/**
 * The tab bar stands outside the scrolling page, so it stays in sight while the offers move.
 */
function TabbedHub() {
  return (
    <>
      <NativeTabBar
        contentKey="promotions.promotionHubScreen"
        analyticsModuleKey={AnalyticsTabsModuleKey.PROMOTION_HUB}
      />
      <ScrollingPage hasFooter={!isMobileDevice}>
        <PromotionsHub />
      </ScrollingPage>
    </>
  );
}

/** The customer's rewards and offers, those of the casino alone, or the one offer that a link names. */
export default function PromotionsScreen() {
  const { promoCode, displayCasinoOnly } = usePromotionParams();
  // Called as a plain function, not drawn as a component: a component defined in here would be a
  // new type on each render and would lose its state and scroll position. The key on
  // PromotionDetails makes a change of promo code start with fresh state.
  function drawView() {
    if (promoCode !== '') return <PromotionDetails key={promoCode} promoCode={promoCode} />;
    if (!displayCasinoOnly) return <TabbedHub />;
    return (
      <ScrollingPage>
        <CasinoPromotionsContainer />
      </ScrollingPage>
    );
  }
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <Column fill backgroundColor="screen">
          {drawView()}
        </Column>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
