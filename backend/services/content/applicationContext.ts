/*
 * Puts together the document of sports, leagues, links and regional texts that the app asks for by
 * entry names. What doesn't depend on the world, such as states, logos and help links, is built
 * once at load, while sports and competitions are read from the world on each call. All entries
 * are built first and then sifted by name; states and the product header go out whether asked for
 * or not.
 */
import { RouteNames } from '#/config/routes/routeNames';
import type { KnownStates } from '#/config/staticConfig/siteDataTypes';
import { type LinkDetails, SupportedLinkTypes } from '#/store/static/linkTypes';
import { tabTrimmer } from '#/event/loaders/tabTrimmer';
import { EventContentDisplayTypes } from '#/services/documents/content';
import { mapIdToIcon } from '#/config/sports/sportsIcons';
import type { ApplicationContext } from '#/store/static/staticSlice';
import { TEASER_SPORTS } from '../../world/book/oddsMaker.ts';
import type { World } from '../../world/worldTypes.ts';
import { LIVE_REGIONS } from '../regions/regions.ts';
import { nameSport } from '../wire/attachments.ts';
import { badgeOf, tileOf } from '../wire/pictures.ts';
import { betBuilderTab } from './eventPage.ts';
import { linkToLeague } from './leagueLinks.ts';
import { crossSell, listProducts } from '../regions/products.ts';
import { listSports } from './worldLists.ts';

const paymentLogo = (name: string, colour: string, row: number) => ({
  logo: { 'url@1x': tileOf(name, colour), width: 36, height: 36, alt: name },
  row,
});
/**
 * All four stand in row 0, and every state refers to this same array.
 */
const paymentLogos = [
  paymentLogo('CARD', '#1e4a6d', 0),
  paymentLogo('BANK', '#155e4b', 0),
  paymentLogo('CASH', '#453a78', 0),
  paymentLogo('GIFT', '#8a3b12', 0),
];

/**
 * Keyed by region code, with one record for each live region. The helpline is written into three
 * texts, of which only `detail` carries markup.
 */
const states: KnownStates = Object.fromEntries(
  LIVE_REGIONS.map(({ region, regionName, minimumAge, helpline }) => [
    region,
    {
      code: region,
      name: regionName,
      version: '2',
      responsibleGamingMessage: {
        simple: `Gambling problem? Call ${helpline}, day and night.`,
        logout: [{ copy: `Gambling problem? Call ${helpline}, day and night.` }],
        detail: `Gambling problem? Call <b>${helpline}</b>, day and night, from anywhere in ${regionName}.`,
      },
      footerMessage: `You must be ${minimumAge} or over and in ${regionName} to bet.`,
      paymentLogos,
      licenceAndRegulatoryInfo: {
        href: `https://regulator.example/${region.toLowerCase()}`,
        logo: { 'url@1x': badgeOf({ abbreviation: region, colour: '#1f2d3d' }), width: 64, height: 64 },
      },
      crossSell: crossSell[region],
    },
  ]),
);

/** Editors write the names of pages as they like. */
const liveLink: LinkDetails = {
  id: 1,
  linkType: SupportedLinkTypes.IN_APP,
  linkIdentifier: { appPageId: RouteNames.LIVE.toUpperCase(), options: { title: 'Live Now' } },
  iconId: 'liveNow',
  displayOrder: 1,
};

/** By title. */
const helpPages = {
  Support: RouteNames.SUPPORT,
  'Responsible Gaming': RouteNames.RESPONSIBLE_GAMING,
  'Terms and Conditions': RouteNames.TERMS,
};
/**
 * Ids count from 1 in the order of the pages above: Support is 1, Terms and Conditions 3. A page
 * put in between changes the ids after it.
 */
const quickLinks = Object.entries(helpPages).map(([title, appPageId], index): LinkDetails => ({
  id: index + 1,
  linkType: SupportedLinkTypes.IN_APP,
  linkIdentifier: { appPageId, options: { title } },
}));

/** The entries that the app asks for, by name, and the regions. */
export function createApplicationContext(world: World, entryNames: readonly string[], region: string | undefined) {
  // Copied into an array because it is gone through twice below, for the popular links and for the
  // teasers.
  const competitions = [...world.competitions.values()];
  const sports = listSports(world);
  // The live link has display order 1, so leagues start at index + 2: the first gets 2, the second
  // 3. The tab's title passes through the app's own tabTrimmer, so the key has the form which that
  // function gives.
  const entries: ApplicationContext & { EVENT_TYPES: ApplicationContext['eventTypes'] } = {
    EVENT_TYPES: Object.fromEntries(sports.map((id) => [id, { eventTypeId: id, name: nameSport(id) }])),
    AZ_BETTING: sports,
    POPULAR_BETTING: [
      liveLink,
      ...competitions.map((competition, index) => ({ ...linkToLeague(competition), displayOrder: index + 2 })),
    ],
    QUICK_LINKS: quickLinks,
    TEASER_COMPS: Object.fromEntries(
      competitions
        .filter(({ eventTypeId }) => TEASER_SPORTS.includes(eventTypeId))
        .map(({ competitionId, eventTypeId, name }) => [
          competitionId,
          { name, iconId: mapIdToIcon(eventTypeId), startingSpread: 6 },
        ]),
    ),
    OBP_CONTEXT: {
      supportedRouteTabs: {
        [RouteNames.EVENT]: { [tabTrimmer(betBuilderTab.title)]: EventContentDisplayTypes.Kelvora },
      },
    },
  };
  // This entry is asked for as EVENT_TYPES but sent as eventTypes, so it is taken out and added by
  // hand; the others keep their names.
  const { EVENT_TYPES: eventTypes, ...others } = entries;
  // Names must match exactly; unknown ones are ignored without an error.
  const isWanted = (name: string) => entryNames.includes(name);
  // Asked for QUICK_LINKS alone, the answer holds states, multiProductHeader and QUICK_LINKS.
  return {
    states,
    multiProductHeader: listProducts(region),
    ...(isWanted('EVENT_TYPES') && { eventTypes }),
    ...Object.fromEntries(Object.entries(others).filter(([name]) => isWanted(name))),
  };
}
