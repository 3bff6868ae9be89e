/*
 * Holds the fixed words that bet events may use for modules and rewards, with the checks that
 * bring loose input into them. The types are derived from the values, so a list and its type
 * cannot drift apart.
 */
import type { RewardType } from '#/rewards/model/rewardKinds';
import { BET_EVENTS, type EventName } from '../catalogue/eventNames';

/** Stands for a value that nobody knew. */
export const UNDETERMINED = 'undetermined';

/** The bet builder's modules. */
export const OBP_SOURCE = { KELVORA: 'obp_kelvora', BETSLIP: 'obp_betslip', FAST_BET: 'obp_fastbet' } as const;

/** The modules that a bet event may name. */
export const AnalyticsModuleSchema = [
  'coupon',
  'betslip',
  'betslip_trending_legs',
  'my_bets',
  'fast_betslip',
  'homepage',
  'event_page',
  'parlay_hub',
  'market_carousel',
  'search',
  'market_carousel_modal',
  'pulse',
  'homepage_modal',
  'event_page_modal',
  'boxscore_modal',
  'play_by_play_modal',
  'obp_betslip',
  'obp_fastbet',
  'obp_kelvora',
  'edit_selections',
  'undetermined_cross_sell_module',
  'zib_ai',
  'popular_bets',
  'star_players_view_player',
  'star_players_list',
  'player_props_games',
  'hero_panel_schedule',
  'player_props_players',
  'pick_em',
  'hero_panel',
  'popular_bets_carousel',
  'player_props_popular_bets',
  'qvx_stories',
  'pick_em_player_props',
  'player_props_star_players_list',
  'on_tv_panel_related_bets',
  'player_props_teams',
  'player_props_popular_bets_carousel',
  'player_card',
  'pass_the_leg',
] as const;
/**
 * A name added to the list above is at once allowed by the type and accepted by toAnalyticsModule.
 */
export type AnalyticsModule = (typeof AnalyticsModuleSchema)[number];

/** A web page of another product may name any module. */
export function toAnalyticsModule(candidate: unknown): AnalyticsModule {
  // The list is widened for the search because its own includes takes only names already known to
  // be in it. Anything else, undefined too, becomes the cross-sell module.
  const isKnown = (AnalyticsModuleSchema as readonly unknown[]).includes(candidate);
  return isKnown ? (candidate as AnalyticsModule) : 'undetermined_cross_sell_module';
}

/**
 * A new reward type stops the build until it gets an event here or joins the two excluded ones.
 */
const rewardUseEvents = {
  BONUS_BET: BET_EVENTS.BONUS_BET_USED,
  PROFIT_BOOST: BET_EVENTS.PROFIT_BOOST_USED,
  LIVE_PROFIT_BOOST: BET_EVENTS.LIVE_PROFIT_BOOST_USED,
  NO_SWEAT: BET_EVENTS.NO_SWEAT_USED,
  BOOST_BUILDER: BET_EVENTS.BOOST_BUILDER_USED,
  EARLY_WIN: BET_EVENTS.EARLY_WIN_USED,
  ADAPTIVE: BET_EVENTS.ADAPTIVE_TOKEN_USED,
} as const satisfies Record<Exclude<RewardType, 'BET_BACK' | 'SWEEPSTAKE'>, EventName>;
export type AnalyticsRewardType = keyof typeof rewardUseEvents;

export function isSupportedAnalyticsRewardType(type: string | undefined): type is AnalyticsRewardType {
  // Looks at own keys only, so an inherited name such as 'toString' is not taken for a reward.
  return type !== undefined && Object.hasOwn(rewardUseEvents, type);
}

/**
 * Needs a type already narrowed by isSupportedAnalyticsRewardType; BET_BACK and SWEEPSTAKE have no
 * entry.
 */
export function getRewardUseEvent(type: AnalyticsRewardType): EventName {
  return rewardUseEvents[type];
}
