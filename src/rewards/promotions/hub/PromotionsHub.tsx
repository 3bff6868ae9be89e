/*
 * Puts together the body of the promotions hub from the tab chosen in the store. The sportsbook
 * tab stacks banners, rewards and offers, where flags and store content decide which parts appear
 * and whether the offers stand in a row or below each other. The casino tab is a vertical list
 * whose container depends on the region; it is exported too, so that it can be shown without the
 * tabs.
 */
import { isAshkaroCasinoRegion } from '#/config/environment/regions';
import { Flag } from '#/config/flags/flag';
import { Multivariant } from '#/config/flags/multivariant';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useStateSelector } from '#/store/useStateSelector';
import { RewardsContainer } from '../../carousel/RewardsContainer';
import { QVProRewardHubTile } from '../../membership/hubTile/QVProRewardHubTile';
import {
  selectNumberOfPromotionHubScreenTabs,
  selectorQvProRewardHubTileContent,
  selectPromotionHubScreenTab,
} from '../../model/promotionSelectors';
import { PromotionHubTabKeys } from '../../model/promotionsSlice';
import { SecondaryBannerVariant } from '../../showcase/secondaryBannerVariant';
import { VelmoraBanner } from '../../loyalty/VelmoraBanner';
import { useHubGame } from '../../cardGame/useHubGame';
import { WildcardHubBanner } from '../../cardGame/WildcardHubBanner';
import { PromotionsContainerHorizontal } from './PromotionsContainerHorizontal';
import { PromotionsContainerVertical } from './PromotionsContainerVertical';
import { PromotionsScreenEmptyState } from './PromotionsScreenEmptyState';

/**
 * These ids choose which container is requested and which one is read from the store, so both
 * sides depend on the exact spelling.
 */
const SPORTSBOOK_CONTAINER = 'SBK_PROMOHUB';
const CASINO_CONTAINER = 'CASINO_XSELL';

export function CasinoPromotionsContainer() {
  const isAshkaro = isAshkaroCasinoRegion(useStateSelector(getSportsbookRegion));
  return <PromotionsContainerVertical pphContainer={isAshkaro ? 'ASHKARO_XSELL' : CASINO_CONTAINER} />;
}

/** What is on offer for the customer, then what they hold, then what they can opt in to. */
function SportsbookHub() {
  // With two or more tabs the space above the first banner is the smaller one; with one tab or
  // none it is 'small'.
  const aboveBanner = useStateSelector(selectNumberOfPromotionHubScreenTabs) > 1 ? 'smaller' : 'small';
  const isTileOn = useFeatureFlag(Flag.FEZZA_QV_PRO_REWARD_HUB_TILE);
  const hasMembership = Boolean(useFeatureFlag(Multivariant.FEZZA_QVPRO_PHASE_II));
  const hasTileContent = Boolean(useStateSelector(selectorQvProRewardHubTileContent));
  // The tile needs its flag, the membership variant and content in the store; if one of them is
  // missing it is left out.
  const hasTile = isTileOn && hasMembership && hasTileContent;
  const hasVelmora = useFeatureFlag(Flag.FEZZA_VELMORA);
  // Serves the spacing alone: WildcardHubBanner is mounted below whatever this says.
  const hasGame = Boolean(useHubGame());
  // RewardsContainer does not count here, so without a banner the column has no padding at its
  // top.
  const hasBanner = hasTile || hasVelmora || hasGame;
  const isInRow = useFeatureFlag(Flag.NOKK_HORIZONTAL_PROMOS);
  // The two are different component types. If the flag changes while the hub is open, React mounts
  // the other one afresh and the page reached in the vertical list is lost.
  const Promotions = isInRow ? PromotionsContainerHorizontal : PromotionsContainerVertical;
  return (
    <>
      <Column gap="small" paddingTop={hasBanner ? aboveBanner : 0}>
        {hasTile && <QVProRewardHubTile />}
        {hasVelmora && (
          <Box marginX="base">
            <VelmoraBanner variant={SecondaryBannerVariant.FULL_WIDTH_COLUMN_LAYOUT} />
          </Box>
        )}
        <WildcardHubBanner />
        <RewardsContainer />
      </Column>
      <Promotions pphContainer={SPORTSBOOK_CONTAINER} />
    </>
  );
}

/** What the hub shows below its tabs. */
export function PromotionsHub() {
  const tab = useStateSelector(selectPromotionHubScreenTab);
  // Without a chosen tab there is no container to ask for, so no offers are requested from here.
  // Past this line, a tab other than SPORTSBOOK gets the casino's offers.
  if (!tab) return <PromotionsScreenEmptyState />;
  return tab === PromotionHubTabKeys.SPORTSBOOK ? <SportsbookHub /> : <CasinoPromotionsContainer />;
}
