import type { GraphCardView } from '../cardPlace';
import { DynamicLinesCard } from '../lines/DynamicLinesCard';
import { StaticLineCard } from '../lines/StaticLineCard';
import { HeadToHead } from '../players/HeadToHead';
import { PlayerProps } from '../players/PlayerProps';
import { OverUnder } from '../teams/OverUnder';
import { TeamChoice } from '../teams/TeamChoice';
import { TouchdownsCard } from '../touchdowns/TouchdownsCard';

type CardViews = Readonly<Partial<Record<string, GraphCardView>>>;

/** The view of each kind of card on the page itself. A kind that the app doesn't know yet isn't drawn. */
export const AVAILABLE_CARDS: CardViews = {
  TEAM_CHOICE: TeamChoice,
  HEAD_TO_HEAD: HeadToHead,
  OVER_AND_UNDER: OverUnder,
  PLAYER_PROPS: PlayerProps,
  STATIC_LINE: StaticLineCard,
};

/** In a group. */
export const AVAILABLE_GROUP_CARDS: CardViews = {
  STATIC_LINE: StaticLineCard,
  DYNAMIC_LINE: DynamicLinesCard,
  TOUCHDOWNS: TouchdownsCard,
  HEAD_TO_HEAD: HeadToHead,
};
