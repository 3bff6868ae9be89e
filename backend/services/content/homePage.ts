import { RouteNames } from '#/config/routes/routeNames';
import { CardType } from '#/store/content/cardSelectors';
import { type LinkDetails, SupportedLinkTypes } from '#/store/static/linkTypes';
import type { Competition, World } from '../../world/worldTypes.ts';
import { badgeOf, bannerOf } from '../wire/pictures.ts';
import { sportName } from '../wire/attachments.ts';
import { linkToLeague } from './leagueLinks.ts';
import { games, type ManagedPage, type OtherCard, type Tab } from './managedPage.ts';
import { listCompetitions, listEvents, listSports } from './worldLists.ts';

const eventsInShortList = 6;

/** The place of the recommended bets, which come from a service of their own. */
const pulse: OtherCard = { card: { id: 'pulse', type: CardType.PULSE, title: 'Popular Bets' } };

const offer: OtherCard = {
  card: { id: 'offer', type: CardType.PROMOTION, title: 'Rewards', promotions: [{ id: 'offer' }] },
  promotions: { offer: { backgroundImageURL: bannerOf('Your rewards are waiting', '#155e4b'), contentLink: 1 } },
  links: [{ id: 1, linkType: SupportedLinkTypes.IN_APP, linkIdentifier: { appPageId: RouteNames.PROMOTIONS } }],
};

/** Without a title, as editors may leave it: the league has a name. */
const linkToGames = ({ competitionId }: Competition): LinkDetails => ({
  id: competitionId,
  linkType: SupportedLinkTypes.NAV_NODE,
  linkIdentifier: { competitionId },
});

function leagues(world: World): OtherCard {
  const links = [...world.competitions.values()].map((competition, index) =>
    index === 0 ? linkToGames(competition) : linkToLeague(competition),
  );
  return {
    card: { id: 'leagues', type: CardType.QUICKLINK, title: 'Leagues', links: links.map(({ id }) => ({ id })) },
    links,
  };
}

const races: Tab = {
  title: 'Racing',
  coupons: [],
  before: [{ card: { id: 'races', type: CardType.FUTURE_RACING, title: 'Next Races' } }],
};

/** The league's next game, with the badges of both. */
function headline(world: World, { competitionId }: Competition) {
  const [event] = listEvents(world, (candidate) => candidate.competitionId === competitionId);
  return (
    event && {
      leftLogo: badgeOf(event.away),
      rightLogo: badgeOf(event.home),
      startTime: event.openDate,
      inPlay: event.phase === 'live',
      eventId: event.eventId,
    }
  );
}

/** A tab for each sport. The first one also has what is of interest to all. */
export function createHomePage(world: World, hasRacing: boolean): ManagedPage {
  const tabs = listSports(world).map((eventTypeId, index): Tab => {
    const isFirst = index === 0;
    return {
      title: sportName(eventTypeId),
      before: isFirst ? [pulse] : [],
      coupons: listCompetitions(world, eventTypeId).map((competition, position) => ({
        ...games(world, competition, eventsInShortList * world.size),
        prominentData: isFirst && position === 0 ? headline(world, competition) : undefined,
      })),
      after: isFirst ? [offer, leagues(world)] : [],
    };
  });
  return { tabs: hasRacing ? [...tabs, races] : tabs };
}
