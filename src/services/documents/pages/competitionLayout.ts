/*
 * Builds the records of a competition's page from one answer. Cards are narrowed first, by their
 * attachments and to two types, because the tabs are then cut down to the ids of the cards that
 * are left. Events and competitions are built from their attachments together with the attached
 * markets.
 */
import { CardType } from '../content';
import { backFillCompetitionRecords, backFillEventRecords } from '../records/backFill';
import { attachmentsDependentAndFullyLoaded, toCardRecords } from '../records/cardRecords';
import { toMarketRecords } from '../records/marketRecords';
import { NO_BLURBS, type PageDocument } from './pageDocuments';
import { filterCardsByType, filteredTabsByCardIds } from './pageFilters';

/** Turns the answer for a competition's page into the records that the content cache keeps. */
export const CompetitionLayoutDocumentParser = {
  parse({ response }: { response?: PageDocument }) {
    const layout = response?.layout;
    // Taken for a page without content, it would empty the one on screen.
    if (layout && !layout.tabs) throw new Error('The answer for the competition has no tabs.');
    // Without a layout the attachments are ignored as well, so the result is an empty page and not
    // records that no card refers to.
    const { markets, competitions, events } = (layout && response.attachments) ?? {};
    const cards = filterCardsByType(toCardRecords(attachmentsDependentAndFullyLoaded(layout?.cards ?? {})), [
      CardType.COMPETITION_AVB,
      CardType.OUTRIGHT_EVENT,
    ]);
    return {
      defaultTab: layout?.defaultTab,
      tabs: filteredTabsByCardIds(layout?.tabs ?? {}, Object.keys(cards)),
      tabsDisplayOrder: layout?.tabsDisplayOrder ?? [],
      cards,
      markets: toMarketRecords(markets),
      events: backFillEventRecords(markets, events),
      competitions: backFillCompetitionRecords(markets, competitions),
      marketBlurbs: { ...NO_BLURBS, ...layout?.marketBlurbs },
    };
  },
};
export type CompetitionLayout = ReturnType<typeof CompetitionLayoutDocumentParser.parse>;
