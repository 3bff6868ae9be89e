import type { LaunchState } from '#/config/launch/launchTypes';

/** The sports that the app knows before any navigation data has arrived. */
const sports: Readonly<Record<number, string>> = {
  1: 'Soccer',
  2: 'Tennis',
  3: 'Golf',
  4: 'Cricket',
  5: 'Rugby Union',
  6: 'Boxing',
  7: 'Horse Racing',
  8: 'Motor Sport',
  10: 'Special Bets',
  11: 'Cycling',
  12: 'Rowing',
  1477: 'Rugby League',
  3503: 'Darts',
  3988: 'Athletics',
  4339: 'Greyhound Racing',
  6422: 'Snooker',
  6423: 'American Football',
  7511: 'Baseball',
  7522: 'Basketball',
  7523: 'Hockey',
  7524: 'Ice Hockey',
  61420: 'Australian Rules',
  451485: 'Winter Sports',
  468328: 'Handball',
  606611: 'Netball',
  620576: 'Swimming',
  627555: 'Badminton',
  998917: 'Volleyball',
  2152880: 'Gaelic Games',
  2378961: 'Politics',
  2593174: 'Table Tennis',
  2872194: 'Beach Volleyball',
  2872196: 'Canoeing',
  2901849: 'Water Polo',
  4726642: 'Surfing',
  18643353: 'Equestrian',
  26420387: 'Mixed Martial Arts',
  27065662: 'Triathlon',
  27388198: 'Current Affairs',
  27454571: 'Esports',
  27485048: 'Wrestling',
  27589895: 'Olympics',
  28347302: 'Gymnastics',
  28361978: 'Lottery Specials',
  28361982: 'Weightlifting',
  28608993: 'Sailing',
  28608996: 'Diving',
  28608997: 'Lacrosse',
  28609001: 'Archery',
  28609004: 'Judo',
  28609005: 'Fencing',
  28609006: 'Modern Pentathlon',
  28609007: 'Shooting',
  28609008: 'Synchronized Swimming',
  28609009: 'Taekwondo',
  28609010: 'Trampoline',
  32356775: 'Pickleball',
};

export interface EventType {
  eventTypeId: number;
  name: string;
}

/** What this version of the app knows of the site before it has asked anybody. */
interface StateJson extends LaunchState {
  eventTypes: Readonly<Record<string, EventType>>;
}

const stateJson: StateJson = {
  eventTypes: Object.fromEntries(Object.entries(sports).map(([id, name]) => [id, { name, eventTypeId: Number(id) }])),
};

/** The same record at every call. */
export function getStateJson(): StateJson {
  return stateJson;
}
