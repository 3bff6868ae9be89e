/*
 * Turns the answer of the search service into a `SearchResponse` without gaps. `SearchAnswer`
 * describes what may arrive, with nulls and missing members, and `parseSearchResponse` is the way
 * from one to the other. It hands the header, the tabs and the results to small converters that
 * fill in defaults, and the attachments to the record functions shared with other documents. The
 * markets also serve to complete the competitions and events.
 */
import type { ById, CompetitionRecord, EventRecord, MarketRecord } from '#/store/content/contentRecords';
import type { LinkDetails } from '#/store/static/linkTypes';
import { type MarketBlurbs, type Attachments, NO_BLURBS } from '../documents/pages/pageDocuments';
import { backFillCompetitionRecords, backFillEventRecords } from '../documents/records/backFill';
import type { CardDisplay } from '../documents/records/cardRecords';
import { toMarketRecords } from '../documents/records/marketRecords';

interface SearchHeader {
  found: number;
  pageSize: number;
  startIndex: number;
  query: string;
  selectedTab: string;
  selectedPill: string;
  totalResults: number;
}

interface SearchTabRecord {
  id: string;
  title: string;
}

/** A picture over the results; any of its members may be missing. */
export interface SearchBannerRecord {
  image?: string;
  accessibilityLabel?: string;
  link?: LinkDetails;
}

/** A competition that the results can be limited to. */
interface SearchPillRecord {
  id: number;
  title: string;
}

/**
 * The required members get an empty value where the service sends none; the optional ones are left
 * undefined, never null.
 */
export interface SearchResultDocument {
  ancestry: unknown[];
  competition: { id?: number; name?: string };
  /** 64 marks a competition. */
  eventCategory?: number;
  exchangeId?: number | string;
  explanation?: unknown;
  resultId?: number | string;
  sport: { id?: number; name?: string };
  startDate: string;
  subtype: string;
  title: string;
  type: string;
  display: CardDisplay[];
}

export interface SearchResponse {
  /** Null where the answer has no tabs at all. */
  tabs: SearchTabRecord[] | null;
  header: SearchHeader;
  results: SearchResultDocument[];
  markets: ById<MarketRecord>;
  competitions: ById<CompetitionRecord>;
  events: ById<EventRecord>;
  /**
   * An object even when there is no promotion; then it lacks the id.
   */
  promotions: { cmsPromotionId?: number | string };
  marketBlurbs: MarketBlurbs;
  banners: SearchBannerRecord[];
  pills: SearchPillRecord[];
}

/**
 * Makes `found: number` into `found?: number | null`. It reaches one level deep: the members
 * inside `sport` or `competition` keep their own types.
 */
type Nullable<Document> = { [Field in keyof Document]?: Document[Field] | null };

/**
 * `results` is the one member that has to be there; the rest may be null or missing.
 */
export interface SearchAnswer {
  response: {
    tabs?: SearchTabRecord[] | null;
    header?: Nullable<SearchHeader> | null;
    results: Nullable<SearchResultDocument>[];
    attachments?: (Pick<Attachments, 'markets' | 'competitions' | 'events'> & { marketBlurbs?: MarketBlurbs }) | null;
    promotions?: { cmsPromotionId?: number | string } | null;
    banners?: SearchBannerRecord[] | null;
    pills?: SearchPillRecord[] | null;
  };
}

/**
 * A page size of 0 is kept, because `??` replaces just null and undefined; a missing one becomes
 * 20. A missing header gives the same defaults throughout.
 */
function toSearchHeader(header: Nullable<SearchHeader> | null | undefined): SearchHeader {
  return {
    found: header?.found ?? 0,
    pageSize: header?.pageSize ?? 20,
    startIndex: header?.startIndex ?? 0,
    query: header?.query ?? '',
    selectedTab: header?.selectedTab ?? '',
    selectedPill: header?.selectedPill ?? '',
    totalResults: header?.totalResults || 0,
  };
}

/**
 * An empty list stays an empty list, while null or a missing one gives null, so the two cases can
 * still be told apart. Members other than the id and title are dropped.
 */
const toTabRecords = (tabs: readonly SearchTabRecord[] | null | undefined): SearchTabRecord[] | null =>
  tabs?.map(({ id, title }) => ({ id, title })) ?? null;

/**
 * Members are copied by name, so a new one has to be added here before it gets through. A result
 * with the title 'A' and a null sport keeps its title and gets `{}` as sport and `[]` as display.
 */
const toSearchResults = (results: readonly Nullable<SearchResultDocument>[]): SearchResultDocument[] =>
  results.map((result) => ({
    ancestry: result.ancestry ?? [],
    competition: result.competition ?? {},
    eventCategory: result.eventCategory ?? undefined,
    exchangeId: result.exchangeId ?? undefined,
    explanation: result.explanation ?? undefined,
    resultId: result.resultId ?? undefined,
    sport: result.sport ?? {},
    startDate: result.startDate ?? '',
    subtype: result.subtype ?? '',
    title: result.title ?? '',
    type: result.type ?? '',
    display: result.display ?? [],
  }));

export function parseSearchResponse({ data }: { data: SearchAnswer }): SearchResponse {
  // `results` is used without a default, so an answer without it would fail here; the search
  // methods name it in their `needs`.
  const { tabs, header, results, attachments, promotions, banners, pills } = data.response;
  // Null attachments are treated like empty ones, and the record functions then receive undefined.
  // `markets` is passed on three times: for its own records and to both back-fill functions.
  const { markets, competitions, events, marketBlurbs } = attachments ?? {};
  return {
    tabs: toTabRecords(tabs),
    header: toSearchHeader(header),
    results: toSearchResults(results),
    markets: toMarketRecords(markets),
    competitions: backFillCompetitionRecords(markets, competitions),
    events: backFillEventRecords(markets, events),
    promotions: promotions ? { cmsPromotionId: promotions.cmsPromotionId } : {},
    marketBlurbs: marketBlurbs ?? NO_BLURBS,
    banners: banners ?? [],
    pills: pills ?? [],
  };
}
