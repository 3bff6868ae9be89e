import { EventTypeId } from './eventTypeId';

const icons = {
  [EventTypeId.FOOTBALL]: 'SportSoccer',
  [EventTypeId.TENNIS]: 'SportTennis',
  [EventTypeId.GOLF]: 'SportGolf',
  [EventTypeId.CRICKET]: 'SportCricket',
  [EventTypeId.RUGBY_UNION]: 'SportRugby',
  [EventTypeId.BOXING]: 'SportBoxing',
  [EventTypeId.HORSE_RACING]: 'SportHorseRacing',
  [EventTypeId.MOTOR_SPORT]: 'SportMotorsport',
  [EventTypeId.CYCLING]: 'SportCycling',
  [EventTypeId.RUGBY_LEAGUE]: 'SportRugbyPitch',
  [EventTypeId.DARTS]: 'SportDarts',
  [EventTypeId.ATHLETICS]: 'SportAthletics',
  [EventTypeId.SNOOKER]: 'SportSnooker',
  [EventTypeId.AMERICAN_FOOTBALL]: 'SportFootballUS',
  [EventTypeId.BASEBALL]: 'SportBaseball',
  [EventTypeId.BASKETBALL]: 'SportBasketball',
  [EventTypeId.HOCKEY]: 'SportFieldHockey',
  [EventTypeId.ICE_HOCKEY]: 'SportIceHockey',
  [EventTypeId.AUSTRALIAN_RULES]: 'SportAustralianRulesPitch',
  [EventTypeId.WINTER_SPORTS]: 'SportAthletics',
  [EventTypeId.HANDBALL]: 'SportHandball',
  [EventTypeId.SWIMMING]: 'SportSwimming',
  [EventTypeId.VOLLEYBALL]: 'SportVolleyball',
  [EventTypeId.GAELIC_GAMES]: 'SportGaelicGamesPitch',
  [EventTypeId.TABLE_TENNIS]: 'SportTableTennis',
  [EventTypeId.BEACH_VOLLEYBALL]: 'SportVolleyballCourt',
  [EventTypeId.WATER_POLO]: 'SportWaterPolo',
  [EventTypeId.SURFING]: 'SportSurfing',
  [EventTypeId.EQUESTRIAN]: 'SportHorseRacing',
  [EventTypeId.MIXED_MARTIAL_ARTS]: 'SportMMA',
  [EventTypeId.TRIATHLON]: 'SportAthletics',
  [EventTypeId.ESPORTS]: 'SportESports',
  [EventTypeId.OLYMPICS]: 'SportOlympics',
  [EventTypeId.SAILING]: 'SportSailing',
  [EventTypeId.LACROSSE]: 'SportLacrosse',
  [EventTypeId.ARCHERY]: 'SportArchery',
  [EventTypeId.JUDO]: 'SportJudo',
  [EventTypeId.FENCING]: 'SportFencing',
  [EventTypeId.MODERN_PENTATHLON]: 'SportAthletics',
  [EventTypeId.SYNCHRONIZED_SWIMMING]: 'SportSynchronizedSwimming',
  [EventTypeId.TAEKWONDO]: 'SportTaekwando',
  [EventTypeId.TRAMPOLINE]: 'SportTrampoline',
  [EventTypeId.PICKLEBALL]: 'SportTennisCourt',
  [EventTypeId.JAI_ALAI]: 'SportJaiAlai',
} as const;

export type SportsIcon = (typeof icons)[keyof typeof icons];

/** The icon on a card's leg; nothing for a sport without one. */
export const getSportsIcon = (eventTypeId: number | undefined): SportsIcon | undefined =>
  (icons as Partial<Record<number, SportsIcon>>)[eventTypeId ?? 0];

/** The icon of a sport in menus; the brand's for those that the app doesn't know. */
export const mapIdToIcon = (eventTypeId: number | string): SportsIcon | 'quorvelLogo' =>
  getSportsIcon(Number(eventTypeId)) ?? 'quorvelLogo';
