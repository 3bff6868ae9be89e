import { MockService } from '#/config/environment/mockService';
import { formatAbsoluteTime } from '#/config/dates/dateFormats';
import { regionOf, service, type ServiceCall } from '../service.ts';
import { findRace, listNextRaces } from '../gateway/races.ts';
import { appButton, createConnectedPage } from '../wire/connectedPage.ts';
import { escapeHtml } from '../wire/webPage.ts';

const waysBack =
  appButton('Check my location', 'RefreshGeolocation') + appButton('My sportsbook bets', 'NavigateToSBMyBets');

function showRaces(call: ServiceCall) {
  const races = listNextRaces(call.world).map(
    ({ racePath, trackName, raceNumber, postTime }) =>
      `<a href="/${MockService.RACING}/${racePath}">${trackName}, race ${raceNumber}, ${formatAbsoluteTime(postTime, regionOf(call))}</a>`,
  );
  const ownBets = '<h2 id="my-bets">My racing bets</h2><p>You have none.</p>';
  return createConnectedPage(call, 'Next races', races.join('') + ownBets + waysBack);
}

/** The racing product's web site, as far as the sportsbook leads there. */
export const racingSiteService = service(MockService.RACING, {
  'GET ': showRaces,
  'GET /': showRaces,
  'GET /races/:number': (call) => {
    const { trackName, raceNumber, bettingInterests = [] } = findRace(call.world, Number(call.params.number));
    const runners = bettingInterests.flatMap(({ biNumber, runners: horses = [], currentOdds }) =>
      horses.map(
        ({ horseName, jockey }) =>
          `<p><b>${biNumber} ${escapeHtml(horseName ?? '')}</b>, ${currentOdds?.numerator}/${currentOdds?.denominator}<br>${escapeHtml(jockey ?? '')}</p>`,
      ),
    );
    return createConnectedPage(
      call,
      `${trackName}, race ${raceNumber}`,
      `${runners.join('')}<a href="/${MockService.RACING}">All races</a>`,
    );
  },
});
