import type { GraphCardView } from '../cardPlace';
import { OverUnder } from '../teams/OverUnder';
import { TeamChoice } from '../teams/TeamChoice';

type CardViews = Readonly<Partial<Record<string, GraphCardView>>>;

/** The view of each kind of card on the page itself. A kind that the app doesn't know yet isn't drawn. */
export const AVAILABLE_CARDS: CardViews = {
  TEAM_CHOICE: TeamChoice,
  OVER_AND_UNDER: OverUnder,
};

/** In a group. */
export const AVAILABLE_GROUP_CARDS: CardViews = {};
