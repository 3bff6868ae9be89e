/*
 * Renders the page that shows an event live, either as a drawn video with moving players or as a
 * tracker with the ball on the field. The query picks the event and the mode, the sport picks the
 * field, and one template takes in all of it. In the browser the page fetches its own address
 * every three seconds and copies the contents of some elements from the answer, so their selectors
 * must match the markup. Messages to the parent window carry the aspect ratio, what the viewer
 * does with the video, or a refusal.
 */
import { EventTypeId } from '#/config/sports/eventTypeId';
import { clockText, driveText } from '../../../world/eventTexts.ts';
import { rulesOf } from '../../../world/sports/sports.ts';
import type { SportEvent, World } from '../../../world/worldTypes.ts';
import { Answer } from '../../service.ts';
import { findEvent } from '../findEvent.ts';

/**
 * The paths below have their coordinates written out for this size, so changing these two numbers
 * alone would resize the view but not the drawings.
 */
const width = 160;
const height = 90;

/** Ground and lines as seen from above, in 160 by 90. */
interface Field {
  ground: string;
  lines: string;
}

const grass = '#2c7a43';
const soccerField: Field = {
  ground: grass,
  lines: 'M8 6H152V84H8ZM80 6V84M80 33a12 12 0 1 0 0 24a12 12 0 0 0 0-24M8 25H28V65H8M152 25H132V65H152',
};
/**
 * A sport without an entry is drawn on the soccer field. The football lines run from x 20 to x 140
 * in steps of 12, which is ten yards at the 1.2 units per yard that placeBall uses; the two have
 * to change together.
 */
const fields: Readonly<Partial<Record<number, Field>>> = {
  [EventTypeId.AMERICAN_FOOTBALL]: {
    ground: grass,
    lines: `M8 10H152V80H8Z${Array.from({ length: 11 }, (_, line) => `M${20 + line * 12} 10V80`).join('')}`,
  },
  [EventTypeId.BASKETBALL]: {
    ground: '#b5793f',
    lines: 'M8 6H152V84H8ZM80 6V84M80 35a10 10 0 1 0 0 20a10 10 0 0 0 0-20M8 33H36V57H8M152 33H124V57H152',
  },
  [EventTypeId.BASEBALL]: { ground: grass, lines: 'M80 82L110 55L80 28L50 55ZM50 55L20 28M110 55L140 28' },
  [EventTypeId.ICE_HOCKEY]: {
    ground: '#7fa6bd',
    lines:
      'M24 6H136a16 16 0 0 1 16 16V68a16 16 0 0 1-16 16H24a16 16 0 0 1-16-16V22a16 16 0 0 1 16-16ZM80 6V84M58 6V84M102 6V84',
  },
  [EventTypeId.TENNIS]: {
    ground: '#2f6ca8',
    lines: 'M20 14H140V76H20ZM20 24H140M20 66H140M80 10V80M48 24V66M112 24V66M48 45H112',
  },
};

/** Where the ball is, as far as the game knows; else with the side that has it. */
function placeBall({ eventTypeId, score }: SportEvent): { x: number; y: number } {
  const { drive, possession, atBat } = score;
  // The home side attacks towards x 20 and the away side towards x 140. With 25 yards to goal the
  // ball is at 20 + 30 = 50 for home and at 140 - 30 = 110 for away.
  if (drive) return { x: possession === 'home' ? 20 + drive.yardsToGoal * 1.2 : 140 - drive.yardsToGoal * 1.2, y: 45 };
  // This comes before possession is looked at, so the ball stays inside the diamond whichever side
  // has it.
  if (atBat || eventTypeId === EventTypeId.BASEBALL) return { x: 80, y: 52 };
  if (!possession) return { x: 80, y: 45 };
  return { x: possession === 'home' ? 50 : 110, y: 45 };
}

/**
 * The places alternate between the teams by index, so an even number of them gives both sides
 * equally many.
 */
const players = [
  { x: 36, y: 30 },
  { x: 60, y: 58 },
  { x: 70, y: 26 },
  { x: 92, y: 62 },
  { x: 104, y: 34 },
  { x: 126, y: 52 },
];

function drawPlayers({ home, away }: SportEvent) {
  return players
    .map(({ x, y }, index) => {
      const { colour } = index % 2 === 0 ? home : away;
      // A negative delay starts the run at once but partway through, so the players don't all sway
      // in step.
      return `<g class="runs" style="animation-delay:-${index}s"><ellipse cx="${x}" cy="${y + 9}" rx="4" ry="1.3" fill="#0005"/>
        <path d="M${x - 3} ${y + 9}V${y}h6v9z" fill="${colour}"/><circle cx="${x}" cy="${y - 3}" r="2.4" fill="#e8c7a8"/></g>`;
    })
    .join('');
}

/** In place of the camera's picture: the field from the stands, with players who move. */
function drawVideo(event: SportEvent, { ground }: Field) {
  return `<rect width="${width}" height="${height}" fill="#22303a"/>
    <path d="M0 22H160V90H0Z" fill="${ground}"/><path d="M0 34H160M0 52H160M0 76H160" stroke="#fff4"/>${drawPlayers(event)}`;
}

function drawTracker(event: SportEvent, { ground, lines }: Field) {
  const { x, y } = placeBall(event);
  return `<rect width="${width}" height="${height}" fill="${ground}"/>
    <path d="${lines}" fill="none" stroke="#fffb" stroke-width=".7"/>
    <circle class="ball" cx="${x}" cy="${y}" r="3" fill="#ffd34d" stroke="#0008" stroke-width=".6"/>`;
}

/**
 * One pass over the text turns each sign into its numeric reference, "&" into "&#38;", so the
 * ampersands it adds are not escaped again. Names and descriptions need this before they go into
 * the markup.
 */
const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

const buttonStyle = `
    button { position: absolute; bottom: 8px; width: 44px; height: 44px; border: 0; border-radius: 4px; background: #0b1a22d9;
      color: #fff; font: inherit }
    #pause { left: 8px }
    #full { right: 8px }
    .paused .runs { animation-play-state: paused }`;

/** The customer's hands on the video, and what the page tells the app of them. */
const controls = `
    const tell = (action, details) => parent.postMessage(JSON.stringify({ action, ...details }), '*');
    document.querySelector('#pause').onclick = ({ currentTarget }) => {
      const isPaused = document.body.classList.toggle('paused');
      currentTarget.textContent = isPaused ? '▶' : 'Ⅱ';
      tell(isPaused ? 'VIDEO_PAUSED' : 'VIDEO_PLAY_SUCCESSFUL');
    };
    document.querySelector('#full').onclick = () =>
      document.fullscreenElement ? document.exitFullscreen() : document.documentElement.requestFullscreen();
    document.addEventListener('fullscreenchange', () =>
      tell(document.fullscreenElement ? 'VIDEO_MAXIMIZED' : 'VIDEO_MINIMIZED'));
    tell('VIDEO_LOADED');`;

/** The page of the live video service. It looks for itself how the game goes on. */
export function createPlayerPage(
  world: World,
  query: Readonly<Partial<Record<string, string>>>,
  refusal: { action: string; errorText: string } | undefined,
): Answer {
  const event = findEvent(world, query.eID ?? '');
  const { home, away, score, plays, eventTypeId } = event;
  const field = fields[eventTypeId] ?? soccerField;
  const isVideo = query.contentType === 'vid';
  const sides = [`${home.abbreviation} ${score.home}`, `${away.abbreviation} ${score.away}`];
  // A home side HOM with 2 and an away side AWY with 1 read "AWY 1 · HOM 2" in sports that name
  // the away side first, and the other way round elsewhere.
  const standing = (rulesOf(eventTypeId).isAwayFirst ? sides.toReversed() : sides).join(' · ');
  // The first step uses || because a drive text can be empty as well; then the last play speaks.
  // If there is none either, the paragraph stays empty and the style hides it.
  const moment = driveText(event) || plays.at(-1)?.description || '';
  // For the video only the standing is refreshed: replacing the drawing too would restart the
  // players' animation every three seconds. With a refusal the controls script is left out, so
  // VIDEO_LOADED is not sent and the error goes to the parent instead. The refusal is stringified
  // twice, here to become a literal in the script and in the browser to become the message. The
  // ratio 444 / 276 is sent as 1.61.
  const html = `<!doctype html>
<html lang="en">
  <meta charset="utf-8">
  <meta name="viewport" content="width=device-width">
  <title>${isVideo ? 'Live stream' : 'Live tracker'}</title>
  <style>
    body { margin: 0; background: #0b1a22; color: #fff; font: 600 12px/1.4 system-ui, sans-serif; overflow: hidden }
    svg { display: block; width: 100vw; height: 100vh }
    p { position: absolute; margin: 0; padding: 3px 8px; border-radius: 4px; background: #0b1a22d9 }
    #standing { top: 8px; left: 8px }
    #moment { bottom: 8px; left: 8px; right: 8px; text-align: center; font-weight: 400 }
    #moment:empty { display: none }
    .runs { animation: run 6s ease-in-out infinite alternate }
    .ball { transition: all 1s; animation: beat 1s ease-in-out infinite alternate }
    @keyframes run { from { transform: translateX(-14px) } to { transform: translateX(14px) } }
    @keyframes beat { to { stroke-width: 2 } }
    ${isVideo ? buttonStyle : ''}
    @media (prefers-reduced-motion: reduce) { * { animation: none !important } }
  </style>
  <main>
    <svg viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid slice" role="img" aria-label="${isVideo ? 'Live stream' : 'Live tracker'}">
      ${isVideo ? drawVideo(event, field) : drawTracker(event, field)}
    </svg>
  </main>
  <p id="standing">${escapeHtml(`${standing} · ${clockText(event)}`)}</p>
  <p id="moment">${isVideo ? '' : escapeHtml(moment)}</p>
  ${isVideo ? '<button id="pause" aria-label="Pause">Ⅱ</button><button id="full" aria-label="Full screen">⤢</button>' : ''}
  <script>
    parent.postMessage('bvpAspectRatio=${(444 / 276).toFixed(2)}', '*');
    ${isVideo && !refusal ? controls : ''}
    ${refusal ? `parent.postMessage(JSON.stringify(${JSON.stringify({ type: 'error', payload: refusal })}), '*');` : ''}
    const parts = ${isVideo ? "['#standing']" : "['#standing', '#moment', 'main']"};
    setInterval(async () => {
      const next = new DOMParser().parseFromString(await (await fetch(location.href)).text(), 'text/html');
      for (const part of parts) document.querySelector(part).innerHTML = next.querySelector(part).innerHTML;
    }, 3000);
  </script>
</html>`;
  // The page asks for the same address again and again, so a stored answer would freeze the score.
  return new Answer(html, { 'content-type': 'text/html; charset=utf-8', 'cache-control': 'no-store' });
}
