/**
 * Invented places, teams and leagues, but for the one team that the app's search field names as an example. A team is a
 * place and one of its competition's nicknames.
 */
export const PLACES = [
  ['Port Alden', 'PAL'],
  ['Vellmont', 'VEL'],
  ['Caskerton', 'CAS'],
  ['Dunmarrow', 'DUN'],
  ['Eastmere Bay', 'EMB'],
  ['Fallowick', 'FAL'],
  ['Glenharrow', 'GLE'],
  ['Halversund', 'HAL'],
  ['Ironhaven', 'IRO'],
  ['Juniper Sound', 'JUN'],
  ['Kansas City', 'KC'],
  ['Lornby', 'LOR'],
  ['Marrowick', 'MAR'],
  ['Norvale', 'NOR'],
  ['Oakhollow', 'OAK'],
  ['Pellbrook', 'PEL'],
  ['Quillhaven', 'QUI'],
  ['Ravensmoor', 'RAV'],
  ['Saltmere', 'SAL'],
  ['Tarnwick', 'TAR'],
  ['Umberfield', 'UMB'],
  ['Verrin City', 'VER'],
  ['Westerlund', 'WES'],
  ['Yarrowdale', 'YAR'],
] as const;

export const COLOURS = [
  '#1f5fa8',
  '#b3261e',
  '#1b7f4b',
  '#5b3a9e',
  '#c45a00',
  '#0b6e78',
  '#8a1c52',
  '#3a4a5c',
  '#a07a00',
  '#2c3e9e',
  '#7a4a21',
  '#4d7c0f',
] as const;

export interface CompetitionData {
  competitionId: number;
  eventTypeId: number;
  name: string;
  /** What follows the place's name, one for each team. Without them the competitors are single players. */
  nicknames: string;
  /** How often an event starts, and how far ahead events are known. */
  everyMinutes: number;
  daysAhead: number;
}

/**
 * Each sport has a busy league, whose events begin more often than even a short one lasts, so that one is always live,
 * and a small league that fills the coming days.
 */
const BUSY = { daysAhead: 1 };
const SMALL = { everyMinutes: 450, daysAhead: 6 };

export const COMPETITIONS: readonly CompetitionData[] = [
  {
    competitionId: 12101,
    eventTypeId: 6423,
    name: 'Meridian Football League',
    nicknames:
      'Harbors Lanterns Ironwrights Otters Breakers Foxes Granites Longships Anvils Cedars Chiefs Millers ' +
      'Badgers Drovers Acorns Coopers Quills Corvids Salters Herons Sentries Beacons Gales Thistles',
    everyMinutes: 80,
    ...BUSY,
  },
  {
    competitionId: 12102,
    eventTypeId: 6423,
    name: 'Tidewater College Football',
    nicknames: 'Terns Lynxes Bisons Stoats Elks Newts Owls Hares Martens Wrens Boars Pikes',
    ...SMALL,
  },
  {
    competitionId: 12201,
    eventTypeId: 7522,
    name: 'Brightwater Basketball League',
    nicknames:
      'Skippers Comets Carvers Tides Gulls Hollows Harriers Fjords Forgers Sprigs Talons Looms Moors Valleys ' +
      'Timbers Brooks Inkwells Rooks Crystals Reeds Ochres Towers Zephyrs Arrows',
    everyMinutes: 70,
    ...BUSY,
  },
  {
    competitionId: 12202,
    eventTypeId: 7522,
    name: 'Lowland College Basketball',
    nicknames: 'Plovers Caribous Weasels Toads Ibexes Finches Moles Egrets Shrews Carps Voles Swifts',
    ...SMALL,
  },
  {
    competitionId: 12301,
    eventTypeId: 7511,
    name: 'Cobalt Baseball League',
    nicknames:
      'Anchors Orchards Casks Dunes Oysters Furrows Glens Herrings Rivets Berries Kites Larks Marbles Nomads ' +
      'Hollies Pebbles Feathers Ravels Saltworks Tarns Urchins Spires Westerlies Yews',
    everyMinutes: 95,
    ...BUSY,
  },
  {
    competitionId: 12302,
    eventTypeId: 7511,
    name: 'Driftwood Baseball League',
    nicknames: 'Rafts Kelps Corks Shells Ropes Nets Buoys Oars Sails Keels Masts Decks',
    ...SMALL,
  },
  {
    competitionId: 12401,
    eventTypeId: 7524,
    name: 'Frostline Hockey League',
    nicknames:
      'Icebreakers Auroras Sleds Drifts Floes Hoarfrosts Glaciers Narwhals Furnaces Pines Snowbirds Lodges ' +
      'Muskoxen Borealis Hearths Skalds Frostbites Blizzards Walruses Tundras Embers Spruces Solstices Icicles',
    everyMinutes: 90,
    ...BUSY,
  },
  {
    competitionId: 12402,
    eventTypeId: 7524,
    name: 'Tamarack Junior Hockey',
    nicknames: 'Pucks Skaters Flurries Sparks Sleets Toboggans Huskies Sabots Lumens Pikemen Firs Polars',
    ...SMALL,
  },
  {
    competitionId: 12501,
    eventTypeId: 1,
    name: 'Albarine Premier Division',
    nicknames:
      'Rovers United Athletic City Wanderers Albion Town Sporting Forge Rangers Olympic Victoria ' +
      'Rovers United Athletic City Wanderers Albion Town Sporting Forge Rangers Olympic Victoria',
    everyMinutes: 95,
    ...BUSY,
  },
  {
    competitionId: 12502,
    eventTypeId: 1,
    name: 'Costamar Cup',
    nicknames: 'Deportivo Atletica Marina Estrella Unida Central Juvenil Norte Costa Libre Nacional Real',
    ...SMALL,
  },
  {
    competitionId: 12601,
    eventTypeId: 2,
    name: 'Larkspur Open',
    nicknames: '',
    everyMinutes: 35,
    ...BUSY,
  },
  {
    competitionId: 12602,
    eventTypeId: 2,
    name: 'Quillon Trophy',
    nicknames: '',
    ...SMALL,
  },
];
