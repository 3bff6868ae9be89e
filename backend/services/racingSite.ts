/*
 * Serves two kinds of HTML page, a list of the next races and a page with the runners of one race,
 * which link to each other under the racing service's path.
 */
import { MockService } from '#/config/environment/mockService';
import { service, type ServiceCall } from './service.ts';
import { findRace, listNextRaces } from './gateway/races.ts';
import { createWebPage, escapeHtml } from './wire/webPage.ts';

/**
 * Cuts hours and minutes out of an ISO timestamp by position: a time part of T18:45:00Z gives
 * "18:45". A missing time gives an empty text.
 */
const timeOf = (postTime = '') => postTime.slice(11, 16);

const showRaces = ({ world }: ServiceCall) =>
  createWebPage(
    'Next races',
    listNextRaces(world)
      .map(
        ({ racePath, trackName, raceNumber, postTime }) =>
          `<a href="/${MockService.RACING}/${racePath}">${trackName}, race ${raceNumber}, ${timeOf(postTime)} UTC</a>`,
      )
      .join(''),
    '',
  );

/** The racing product's web site, as far as the sportsbook leads there. */
export const racingSiteService = service(MockService.RACING, {
  'GET ': showRaces,
  'GET /': showRaces,
  'GET /races/:number': (call) => {
    // Missing interests or runners count as empty lists, so such a race still gets its title and
    // the link back. An interest with two horses gives two paragraphs with the same number and
    // odds.
    const { trackName, raceNumber, bettingInterests = [] } = findRace(call.world, Number(call.params.number));
    const runners = bettingInterests.flatMap(({ biNumber, runners: horses = [], currentOdds }) =>
      horses.map(
        ({ horseName, jockey }) =>
          `<p><b>${biNumber} ${escapeHtml(horseName ?? '')}</b>, ${currentOdds?.numerator}/${currentOdds?.denominator}<br>${escapeHtml(jockey ?? '')}</p>`,
      ),
    );
    return createWebPage(
      `${trackName}, race ${raceNumber}`,
      `${runners.join('')}<a href="/${MockService.RACING}">All races</a>`,
      '',
    );
  },
});
