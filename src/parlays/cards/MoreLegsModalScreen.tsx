import { ModuleNames } from '#/analytics';
import { InterestedMarketsLifecycleHandler } from '#/content-components/interest/InterestedIds';
import { useLastKnown } from '#/config/rendering/useLastKnown';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useNavigation } from '#/navigation/router/useNavigation';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';
import { ParlaysModule } from '../popular/parlaysModule';
import { mapMarketsAndSelections } from '../popular/popularCardParts';
import { useGetBettingOpportunities } from '../popular/useGetBettingOpportunities';
import { useMovedLines } from '../popular/useMovedLines';
import { PopularCard } from './PopularCard';

interface MoreLegsParams {
  card: Exclude<BettingOpportunity, { type: 'SGP_PLUS' }>;
  position: number;
  isUnderItsEvent: boolean;
  /** Of the page below. */
  module: string;
}

const words = {
  PARLAY: {
    title: 'bettingOpportunity.viewMoreLegs.modalHeader.parlay',
    close: 'bettingOpportunity.viewMoreLegs.accessibility.closeShowAllParlayLegsModal',
  },
  SGP: {
    title: 'bettingOpportunity.viewMoreLegs.modalHeader.sgp',
    close: 'bettingOpportunity.viewMoreLegs.accessibility.closeShowAllSGPLegsModal',
  },
} as const;

/** The card as it is by now; one that isn't offered any more, as it was last. */
function useCurrentCard(opened: MoreLegsParams['card'] | undefined) {
  const wanted = opened?.type === 'SGP' ? { eventId: opened.eventId } : {};
  const { data, makeManualRequest } = useGetBettingOpportunities(wanted);
  const isOpened = (card: BettingOpportunity): card is MoreLegsParams['card'] =>
    card.bettingOpportunityId === opened?.bettingOpportunityId;
  const current = data?.bettingOpportunities?.find(isOpened);
  // Of the others nobody asks for the lines meanwhile.
  useMovedLines(current ? [current] : [], makeManualRequest);
  return useLastKnown(current) ?? opened;
}

/** Every leg of a card that stands in a row, where there is room for the first ones only. */
export default function MoreLegsModalScreen() {
  const { card: opened, module, ...place } = useScreenRouteParams<Partial<MoreLegsParams>>();
  const card = useCurrentCard(opened);
  const { goBackWithinSite } = useNavigation();
  const { title, close } = words[card?.type ?? 'PARLAY'];
  return (
    <QVScreenBase backgroundColor="content">
      <QVScreenBaseHeader>
        <ModalHeader title={QVLocalisedString(title)} closeButtonLabel={close} closeButtonAction={goBackWithinSite} />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        <ParlaysModule value={module === ModuleNames.EVENT_PAGE ? 'event_page_modal' : 'homepage_modal'}>
          <ScrollView>{card && <PopularCard card={card} position={1} {...place} isFirstItem />}</ScrollView>
        </ParlaysModule>
        <InterestedMarketsLifecycleHandler
          uniqueKey="ALL-LEGS"
          idsToFetch={card ? mapMarketsAndSelections(card).map(({ marketId }) => marketId) : []}
        />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
