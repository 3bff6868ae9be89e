import { Flag } from '#/config/flags/flag';
import { roomForText } from '#/config/theme/textScale';
import type { BettingOpportunity } from '#/services/opportunities/popularCards';

// Lists reserve the room of a card before they draw it. Cards take their heights from here, too.

/** The legs that a card in a row shows; every card of the row has room for as many. */
export const MAX_SELECTIONS_ON_HORIZONTAL_VIEW = 4;
export const MORE_LEGS_BUTTON_HEIGHT = roomForText(44);
export const MARGIN_BETWEEN_SELECTIONS_AND_FLAME = 8;
export const FLAME_TAG_HEIGHT = roomForText(18);
export const BUTTON_HEIGHT = roomForText(44);
export const EDIT_BUTTON_WIDTH = 60;
export const NARRATIVE_HEIGHT = roomForText(38);

export const HEADER_HEIGHT = roomForText(48);
/** With the teams of the game. */
export const SGP_LARGE_HEADER_HEIGHT = roomForText(64);
export const PARLAY_SELECTION_HEIGHT = roomForText(52);
export const SGP_SELECTION_HEIGHT = roomForText(44);
/** In a parlay of several games, the line over the legs of one. */
export const EVENT_NAME_HEIGHT = roomForText(35);
export const MARKET_DETAILS_HEIGHT = roomForText(40);

/** Above the first card of a list, and above and below a card in a row. */
export const SPACE_AROUND_CARD = 16;
const BORDER_UNDER_LIST = 1;

/** Header, button and the space around them; then the line that tells how many have placed the bet. */
const PARLAY_FRAME_HEIGHT = roomForText(118);
const PARLAY_PLACED_COUNT_HEIGHT = roomForText(34);
const SGP_FRAME_HEIGHT = roomForText(153);
const SGP_FRAME_HEIGHT_WITH_EVENT = roomForText(178);
const SPACE_UNDER_PLACED_COUNT = 12;

interface CardPlace {
  isFirstItem: boolean;
  isLastItem: boolean;
  isHorizontallyDisplayed: boolean;
}

interface CardContent {
  selectionsCount: number;
  narrative?: string;
  isManuallyCreated?: boolean;
}

/** The legs and, in a row of cards, what follows them. */
export function calculateTotalSelectionHeight(isHorizontal: boolean, selectionsCount: number, legHeight: number) {
  if (selectionsCount === 0) return 0;
  if (!isHorizontal) return selectionsCount * legHeight;
  const hasMore = selectionsCount > MAX_SELECTIONS_ON_HORIZONTAL_VIEW;
  const below = hasMore ? MORE_LEGS_BUTTON_HEIGHT : MARGIN_BETWEEN_SELECTIONS_AND_FLAME;
  return MAX_SELECTIONS_ON_HORIZONTAL_VIEW * legHeight + below;
}

/** What a list adds to the height of a card. */
export const getSpaceAroundCard = ({ isFirstItem, isLastItem, isHorizontallyDisplayed }: CardPlace) =>
  (isFirstItem || isHorizontallyDisplayed ? 2 * SPACE_AROUND_CARD : SPACE_AROUND_CARD) +
  (isLastItem ? BORDER_UNDER_LIST : 0);

const narrativeFlags = {
  PARLAY: Flag.ZEP_ENABLE_POPULAR_PARLAY_NARRATIVES,
  SGP: Flag.ZEP_ENABLE_POPULAR_SGP_NARRATIVES,
} as const;

/** Why a bet is worth a look, where such stories are told. */
export const getShownNarrative = (type: BettingOpportunity['type'], narrative: string | undefined) =>
  type !== 'SGP_PLUS' && QVFeatureFlags.get(narrativeFlags[type]) ? narrative : undefined;

export function calculatePopularParlayLayoutRowHeight({
  selectionsCount,
  narrative,
  isManuallyCreated = false,
  ...place
}: CardContent & CardPlace): number {
  const spaceUnderCount = place.isHorizontallyDisplayed ? 0 : SPACE_UNDER_PLACED_COUNT;
  return (
    PARLAY_FRAME_HEIGHT +
    (isManuallyCreated ? 0 : PARLAY_PLACED_COUNT_HEIGHT + spaceUnderCount) +
    calculateTotalSelectionHeight(place.isHorizontallyDisplayed, selectionsCount, PARLAY_SELECTION_HEIGHT) +
    getSpaceAroundCard(place) +
    (getShownNarrative('PARLAY', narrative) ? NARRATIVE_HEIGHT : 0)
  );
}

interface SameGameCard extends CardContent, CardPlace {
  /** Its header tells the game; not on the page of that game. */
  isEventInfoHeaderDisplayed: boolean;
}

export function calculatePopularSameGameParlayLayoutRowHeight({
  selectionsCount,
  narrative,
  isManuallyCreated = false,
  isEventInfoHeaderDisplayed,
  ...place
}: SameGameCard): number {
  const spaceUnderCount = place.isHorizontallyDisplayed ? 0 : SPACE_UNDER_PLACED_COUNT;
  return (
    (isEventInfoHeaderDisplayed ? SGP_FRAME_HEIGHT_WITH_EVENT : SGP_FRAME_HEIGHT) -
    (isManuallyCreated ? PARLAY_PLACED_COUNT_HEIGHT + spaceUnderCount : 0) +
    calculateTotalSelectionHeight(place.isHorizontallyDisplayed, selectionsCount, SGP_SELECTION_HEIGHT) +
    getSpaceAroundCard(place) +
    (getShownNarrative('SGP', narrative) ? NARRATIVE_HEIGHT : 0)
  );
}

type LegGroup = Extract<BettingOpportunity, { type: 'SGP_PLUS' }>['selections'][number];

/** Such a card never stands in a row. */
export function calculatePopularSGPPLayoutRowHeight(
  groups: readonly LegGroup[],
  place: Pick<CardPlace, 'isFirstItem' | 'isLastItem'>,
  isManuallyCreated = false,
): number {
  const legs = groups.flatMap((group) => ('selections' in group ? group.selections : [group]));
  return (
    PARLAY_FRAME_HEIGHT +
    (isManuallyCreated ? 0 : PARLAY_PLACED_COUNT_HEIGHT + SPACE_UNDER_PLACED_COUNT) +
    getSpaceAroundCard({ ...place, isHorizontallyDisplayed: false }) +
    groups.length * EVENT_NAME_HEIGHT +
    legs.length * MARKET_DETAILS_HEIGHT
  );
}

export interface CardPlacement extends CardPlace {
  /** What stands above the card tells its game already. */
  isUnderItsEvent: boolean;
}

/** The row of any card in a list, with the space around it. */
export function heightOfCardRow(card: BettingOpportunity, { isUnderItsEvent, ...place }: CardPlacement): number {
  const { isManuallyCreated } = card;
  if (card.type === 'SGP_PLUS') return calculatePopularSGPPLayoutRowHeight(card.selections, place, isManuallyCreated);
  const content = { ...place, selectionsCount: card.selections.length, narrative: card.narrative, isManuallyCreated };
  return card.type === 'PARLAY'
    ? calculatePopularParlayLayoutRowHeight(content)
    : calculatePopularSameGameParlayLayoutRowHeight({ ...content, isEventInfoHeaderDisplayed: !isUnderItsEvent });
}
