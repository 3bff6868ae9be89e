import { EventNames } from '#/analytics/catalogue/eventNames';
import { HostType } from '#/config/environment/hostTypes';
import { VELMORA_ANALYTICS, VELMORA_EXTERNAL_LINK, VELMORA_VAULT } from '#/rewards/loyalty/velmoraMessages';
import { stakeOf } from '../../world/book/bookmaker.ts';
import { Answer, bookmakerOf, customerBookOf, service } from '../service.ts';

const centsPerPoint = 1_000;
const pointsForReward = 100;

const page = `<!doctype html>
<html lang="en">
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width">
  <title>Velmora</title>
  <style>
    body { margin: 0; padding: 32px 20px; min-height: 100vh; box-sizing: border-box; color: #fff;
      background: linear-gradient(160deg, #0a2262, #01030b 70%); font: 16px/1.5 system-ui, sans-serif }
    main { max-width: 480px; margin: auto }
    h1 { margin: 0; font-size: 56px; line-height: 1 }
    h2 { margin: 32px 0 4px; font-size: 18px }
    p { margin: 4px 0; color: #d5dbea }
    progress { width: 100%; height: 10px; margin: 20px 0 4px; accent-color: #e39a80 }
    button { width: 100%; margin-top: 32px; padding: 12px; border: 1px solid #e39a80; border-radius: 8px;
      background: none; color: #fff; font: inherit; font-weight: 600 }
  </style>
  <main>
    <p id="member">Your points</p>
    <h1>–</h1>
    <progress max="${pointsForReward}" value="0" aria-label="Way to your next reward"></progress>
    <p id="next">${pointsForReward} points bring a reward.</p>
    <h2>How you earn</h2>
    <p>Every $${centsPerPoint / 100} that you bet is a point, whether you win or lose.</p>
    <button>Read the rules</button>
  </main>
  <script>
    const tell = (type, payload) => parent.postMessage({ type, method: '${VELMORA_VAULT}', payload }, '*');
    const find = (selector) => document.querySelector(selector);
    find('button').addEventListener('click', () => {
      tell('${VELMORA_ANALYTICS}', JSON.stringify({ event: '${EventNames.BANNER_LINK_CLICKED}', data: { linkText: 'Read the rules' } }));
      tell('${VELMORA_EXTERNAL_LINK}', { url: 'https://help.quorvel.example/velmora' });
    });
    // The app says who looks at the page once it has loaded.
    Object.defineProperty(window, 'userId', {
      async set(userId) {
        const { points } = await (await fetch('/${HostType.VELMORA}/members/' + encodeURIComponent(userId))).json();
        const progress = points % ${pointsForReward};
        find('#member').textContent = 'Member ' + userId + ', your points';
        find('h1').textContent = points.toLocaleString('en-US');
        find('progress').value = progress;
        find('#next').textContent = ${pointsForReward} - progress + ' more for your next reward';
      },
    });
  </script>
</html>`;

/** The loyalty programme's page. */
export const velmoraService = service(HostType.VELMORA, {
  'GET ': () => new Answer(page, { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' }),
  'GET /members/:userId': ({ world, params }) => {
    const member = customerBookOf(world)
      .all()
      .find(({ customerId }) => String(customerId) === params.userId);
    const staked = member
      ? bookmakerOf(world)
          .betsOf(member)
          .reduce((sum, bet) => sum + stakeOf(bet), 0)
      : 0;
    return { points: Math.floor(staked / centsPerPoint) };
  },
});
