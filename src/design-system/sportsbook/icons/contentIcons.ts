/*
 * Builds three tables of one-colour drawings: content and places, leagues, and sports. Entries
 * either wrap a kit drawing or draw their own paths, and several names may lead to the same
 * drawing, as `cfl` and `nfl` do. The first two tables go into `legacyIcons`, while `sportIcons`
 * goes into `popularIcons` together with a few content icons picked by name. Their keys thereby
 * become part of `IconName`, and `toIconName` matches incoming text against them exactly, so
 * renaming a key makes that text resolve to undefined.
 */
import * as general from '../../talvora/icon/generalIcons';
import * as reward from '../../talvora/icon/generosityIcons';
import { circle } from '../../talvora/icon/iconShapes';
import * as sport from '../../talvora/icon/sportIcons';
import { fromTokenKit, glyph, type IconDrawing } from './iconDrawing';

/**
 * A sheet from x = 5 to 19 whose foot zigzags between 20.5 and 18.9. The slip icons append their
 * own sign to it, beginning with an absolute `M` so that it doesn't depend on where this path
 * ends. Those signs stay above 18.9, clear of the teeth.
 */
const slip = 'M5 3.5h14V20.5l-2.3-1.6l-2.4 1.6l-2.3-1.6l-2.3 1.6l-2.4-1.6L5 20.5z';
/**
 * Small enough to stand inside `circle`: a lens of radius 3.5 around (10.5, 11) and a handle that
 * ends at (16.5, 17). `searchCircle` joins the two strings, so this one has to open with an
 * absolute move.
 */
const magnifier = 'M10.5 7.5a3.5 3.5 0 1 0 0 7a3.5 3.5 0 0 0 0-7zM13.2 13.7L16.5 17';
/**
 * The lower of the two rings in `parlayHub`, with its centre at (12, 18) and radius 2.5. The
 * joining line runs from 8.5 down to 15.5, which is the top of this ring, so moving the ring means
 * changing the length of that line.
 */
const lastLink = 'M12 15.5a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5z';
/**
 * A full disc of radius 9.5 around (12, 12), used as an area. In `invertedSearchCircle` the
 * magnifier's outline follows in the same string and turns the same way round, so it shows as a
 * hole only where areas are filled by the even-odd rule.
 */
const disc = 'M12 2.5a9.5 9.5 0 1 0 0 19a9.5 9.5 0 0 0 0-19z';

/** Places and kinds of content, of tabs, menus and headings. */
export const contentIcons = {
  allSportsSearch: glyph({
    lines: 'M3.5 6h17M3.5 12H9M3.5 18H9M15.5 10.5a3.5 3.5 0 1 0 0 7a3.5 3.5 0 0 0 0-7zM18.2 16.7L21 19.5',
  }),
  atSymbol: glyph({
    lines: 'M12 8.5a3.5 3.5 0 1 0 0 7a3.5 3.5 0 0 0 0-7zM15.5 8.5v5.2a2.5 2.5 0 0 0 5 0V12a8.5 8.5 0 1 0-3.5 6.9',
  }),
  azIcon: glyph({ lines: 'M3 15L6.8 5h.4L11 15M4.3 11.7h5.4M14 5h7l-7 10h7M4 19.5h16' }),
  baseballField: glyph({ lines: 'M12 21L2.5 11.5a13.4 13.4 0 0 1 19 0zM12 21l-4.5-4.5L12 12l4.5 4.5z' }),
  betBackToken: fromTokenKit(reward.GenerosityBetBackToken),
  betslip: glyph({ lines: `${slip}M9 8.5h6M9 12.5h6` }),
  betslipAlternate: glyph({ lines: `${slip}M12 7.5v6M9 10.5h6` }),
  blackJackCards: glyph({
    lines:
      'M10.5 5h9a1.5 1.5 0 0 1 1.5 1.5v12a1.5 1.5 0 0 1-1.5 1.5h-9a1.5 1.5 0 0 1-1.5-1.5v-12a1.5 1.5 0 0 1 1.5-1.5zM6 17.5L3 7.2a1.4 1.4 0 0 1 .9-1.7L6 4.8',
    areas: 'M15 16.4c-2.9-2-3.5-3.2-3.5-4.3a1.8 1.8 0 0 1 3.5-.7a1.8 1.8 0 0 1 3.5 .7c0 1.1-.6 2.3-3.5 4.3z',
  }),
  bolt: fromTokenKit(reward.GenerosityLiveProfitBoost),
  bonusBet: fromTokenKit(reward.GenerosityBonusBet),
  bonusBetIcon: fromTokenKit(reward.GenerosityBonusBet),
  boosts: glyph({ lines: 'M5.5 12.5L12 6l6.5 6.5M5.5 18.5L12 12l6.5 6.5' }),
  casino: fromTokenKit(general.CasinoPoker),
  dataVizSelector: glyph({
    lines: 'M3 5h18v14H3zM12 5v14M12 9.5a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5zM3 9h3v6H3M21 9h-3v6h3',
  }),
  dataVizStats: fromTokenKit(general.GeneralStats),
  earlyWin: fromTokenKit(reward.GenerosityEarlyWin),
  explore: glyph({ lines: `${circle}M15.5 8.5l-2 5l-5 2l2-5z` }),
  flameTag: fromTokenKit(general.ColouredIconsFlame),
  home: glyph({ lines: 'M3.5 11.5L12 4l8.5 7.5M6 9.5V20h4.5v-5.5h3V20H18V9.5' }),
  invertedSearchCircle: glyph({
    areas: `${disc}M10.5 6.5a4.5 4.5 0 1 0 2.5 8.2l2.8 2.8l1.5-1.5l-2.8-2.8a4.5 4.5 0 0 0-4-6.7zM10.5 8.5a2.5 2.5 0 1 1 0 5a2.5 2.5 0 0 1 0-5z`,
  }),
  liveNow: fromTokenKit(general.TimeLive),
  myBets: glyph({ lines: `${slip}M8.8 11.5l2.2 2.2l4.2-4.7` }),
  parlayHub: glyph({
    lines: `M12 3.5a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5zM12 8.5v7${lastLink}M15.5 6h5M15.5 12h5M15.5 18h5M3.5 12h5`,
  }),
  playerProps: glyph({
    lines:
      'M8.5 4a3.2 3.2 0 1 0 0 6.4a3.2 3.2 0 0 0 0-6.4zM2.5 19.5c.4-3.7 2.5-5.3 6-5.3c1.5 0 2.8 .3 3.8 .9M15 19.5v-3M18 19.5V13M21 19.5V9.5',
  }),
  popularParlays: glyph({
    lines: 'M4 5h10M4 10h7M4 15h5',
    areas: 'M16 8l1.9 3.9l4.3 .6l-3.1 3l.7 4.3l-3.8-2l-3.8 2l.7-4.3l-3.1-3l4.3-.6z',
  }),
  possession: fromTokenKit(general.GeneralPossession),
  profitBoostArrow: fromTokenKit(reward.GenerosityProfitBoost),
  promos: fromTokenKit(reward.GenerosityPromotions),
  promoTag: fromTokenKit(reward.GenerosityPromotions),
  referAFriend: glyph({
    lines: 'M9.5 4.5a3.5 3.5 0 1 0 0 7a3.5 3.5 0 0 0 0-7zM2.5 20c.5-4 3-5.5 7-5.5s6.5 1.5 7 5.5M18.5 7v6M15.5 10h6',
  }),
  rewardsGift: fromTokenKit(reward.GenerosityRewards),
  searchCircle: glyph({ lines: `${circle}${magnifier}` }),
  soccerPitch: glyph({ lines: 'M3 5h18v14H3zM12 5v14M12 9.5a2.5 2.5 0 1 0 0 5a2.5 2.5 0 0 0 0-5z' }),
  sportIconRewards: fromTokenKit(reward.GenerosityRewards),
  streamTag: fromTokenKit(general.MediaVideoStreaming),
  trending: glyph({ lines: 'M3 17l6-6l4 4l8-8.5M15.5 6.5H21V12' }),
  tie: glyph({ lines: `${circle}M8.5 12h7` }),
  versusHeadToHead: glyph({
    lines:
      'M3.5 7.5l4 9l4-9M20.5 9.2c-.6-1.1-1.6-1.7-3-1.7c-1.7 0-2.9 .8-2.9 2.2c0 3 6.1 1.5 6.1 4.7c0 1.4-1.3 2.2-3.1 2.2c-1.6 0-2.7-.6-3.3-1.8',
  }),
  videoStreaming: fromTokenKit(general.MediaVideoStreaming),
  win: glyph({ lines: `${circle}M8 12.2l2.8 2.8l5.2-5.5` }),
  loss: glyph({ lines: `${circle}M9 9l6 6M15 9l-6 6` }),
  noResult: glyph({ lines: circle }),
  wennaIcon: glyph({
    areas:
      'M10 3l1.9 5.1L17 10l-5.1 1.9L10 17l-1.9-5.1L3 10l5.1-1.9zM18 14l1 2.5l2.5 1l-2.5 1l-1 2.5l-1-2.5l-2.5-1l2.5-1z',
  }),
};

/** A league shows its sport. */
export const leagueIcons = {
  cfl: fromTokenKit(sport.SportFootballUS),
  mlb: fromTokenKit(sport.SportBaseball),
  nba: fromTokenKit(sport.SportBasketball),
  nfl: fromTokenKit(sport.SportFootballUS),
  nhl: fromTokenKit(sport.SportIceHockey),
  pga: fromTokenKit(sport.SportGolf),
  wnba: fromTokenKit(sport.SportBasketball),
};

/**
 * Wraps every runtime export of the sport module under its own name, so each of them has to be a
 * drawing component. A drawing added there becomes a key of `sportIcons`, and so of
 * `popularIcons`, without an edit here. `Object.fromEntries` loses the exact names and the cast
 * restores them for `IconName`. The spread comes first in `sportIcons`, so a name written out
 * below it would win over an equal one from the module.
 */
const drawnSports = Object.fromEntries(
  Object.entries(sport).map(([name, drawing]) => [name, fromTokenKit(drawing)]),
) as Record<keyof typeof sport, IconDrawing>;

/** Sports by the names of their drawings, and by those that services and market layouts give them. */
export const sportIcons = {
  ...drawnSports,
  americanFootball: fromTokenKit(sport.SportFootballUS),
  baseball: fromTokenKit(sport.SportBaseball),
  basketball: fromTokenKit(sport.SportBasketball),
  boxing: fromTokenKit(sport.SportBoxing),
  breedersCup: glyph({
    lines: 'M7 4h10v5a5 5 0 0 1-10 0zM7 6H3.5c0 3 1.2 4.7 4 5M17 6h3.5c0 3-1.2 4.7-4 5M12 14v5M8 20h8',
  }),
  cricket: fromTokenKit(sport.SportCricket),
  cycling: fromTokenKit(sport.SportCycling),
  darts: fromTokenKit(sport.SportDarts),
  esports: fromTokenKit(sport.SportESports),
  golf: fromTokenKit(sport.SportGolf),
  horseRacing: fromTokenKit(sport.RacingHorse),
  iceHockey: fromTokenKit(sport.SportIceHockey),
  kentuckyDerby: glyph({ lines: 'M4 15a8 8 0 0 1 16 0zM20 15h2M12 7v8M12 4.5V7M4 19h16' }),
  mma: fromTokenKit(sport.SportMMA),
  motorSport: fromTokenKit(sport.SportMotorsport),
  rugby: fromTokenKit(sport.SportRugby),
  soccer: fromTokenKit(sport.SportSoccer),
  tableTennis: fromTokenKit(sport.SportTableTennis),
  tennis: fromTokenKit(sport.SportTennis),
  volleyball: fromTokenKit(sport.SportVolleyball),
};
