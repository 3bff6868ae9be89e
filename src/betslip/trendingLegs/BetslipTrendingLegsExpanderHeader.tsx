/*
 * Draws the header that folds the trending legs section in and out, with an info button inside it.
 * The shared expander header does the folding, under the key that getIsTrendingLegsExpanded reads
 * from the store. This code adds the texts and a handler that reports the expansion together with
 * the game concerned.
 */
import { useStore } from 'react-redux';
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { getCompetitionName, getSportName } from '#/store/content/contentNames';
import { getMarket } from '#/store/content/marketSelectors';
import type { RootState } from '#/store/storeTypes';
import { getSingleBets } from '../model/selectors/mainSelectors';
import { BetslipInfo } from '../help/BetslipInfo';
import { BetslipExpanderHeader } from '../frame/BetslipExpanderHeader';

/**
 * Goes into analytics both as the module and as the header's event label; TrendingLegCard passes
 * the same text to its price button, so change them together.
 */
const MODULE = 'betslip_trending_legs';

/** Says which game the legs are for. */
function useLogTrendingLegsExpandAnalytic() {
  const { analytics } = useDependencies();
  // The store itself rather than a selector: the state is read when the handler runs, so the
  // header doesn't render again with each change of the store.
  const store = useStore<RootState>();
  return () => {
    const state = store.getState();
    // The first single is enough to name the game, because the section's visibility rule requires
    // all of them to be on the same one. With no single or no known market the event is still
    // logged, with its details undefined.
    const market = getMarket(state, getSingleBets(state)[0]?.legs[0]?.marketId ?? '');
    const { competitionId, eventTypeId, eventId, inPlay } = market ?? {};
    // Names are looked up only for ids that are there; the check is against undefined, so an id of
    // 0 would still be looked up.
    analytics.log(EventNames.TRENDING_LEGS_EXPANDED, {
      module: MODULE,
      competition: competitionId === undefined ? undefined : getCompetitionName(state, competitionId),
      sport: eventTypeId === undefined ? undefined : getSportName(state, eventTypeId),
      eventId,
      inPlay,
    });
  };
}

/**
 * The analytics hook is called during render, as hooks must be, and the function it returns is
 * what the expander header receives.
 */
export const BetslipTrendingLegsExpanderHeader = () => (
  <BetslipExpanderHeader
    expanderKey="trendingLegsExpanded"
    eventLabel={MODULE}
    sectionHeaderCopy={QVLocalisedString('betSlipContainer.trendingLegs.accessibility.expander.header')}
    accessibilityLabelExpandCopy={QVLocalisedString('betSlipContainer.trendingLegs.accessibility.expander.expand')}
    accessibilityLabelCloseCopy={QVLocalisedString('betSlipContainer.trendingLegs.accessibility.expander.close')}
    accessibilityHintCopy={QVLocalisedString('betSlipContainer.trendingLegs.accessibility.expander.expandHint')}
    expandAnalyticHandler={useLogTrendingLegsExpandAnalytic()}
  >
    <BetslipInfo
      copy={{
        header: QVLocalisedString('betSlipContainer.betslipInfoModal.trendingLegs.header'),
        body: [QVLocalisedString('betSlipContainer.betslipInfoModal.trendingLegs.row1')],
      }}
      iconName="trending"
      iconWidth={81}
      iconHeight={83}
      accessibilityLabel={QVLocalisedString('betSlipContainer.trendingLegs.accessibility.infoIcon')}
    />
  </BetslipExpanderHeader>
);
