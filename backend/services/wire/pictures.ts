/*
 * Makes the addresses of generated pictures and draws the SVG behind them. The small address
 * helpers write a kind, a text and a colour into a path, and drawPicture reads the same parts back
 * with regular expressions. Nothing but the shape of the path links the two sides, so a change to
 * one has to be matched in the other. drawPicture tries its patterns in turn, from special
 * addresses down to the general kinds in outlines, and gives undefined when none fits.
 */
import type { Competition, Side } from '../../world/worldTypes.ts';

// The address holds all that a picture shows, so nothing has to be looked up to draw it.
const addressOf = (kind: string, text: string | number, { colour }: Pick<Side, 'colour'>) =>
  `/images/${kind}/${encodeURIComponent(text)}-${colour.slice(1)}.svg`;

/**
 * drawPicture accepts at most four characters before the colour, so a longer abbreviation would
 * have no picture. The colour must be "#" and six lowercase hex digits, as the pattern takes no
 * capitals.
 */
export const badgeOf = (team: Pick<Side, 'abbreviation' | 'colour'>) => addressOf('badge', team.abbreviation, team);
/** It looks to the right. */
export const helmetOf = (team: Pick<Side, 'colour'>) => addressOf('helmet', '', team);
/** A plain tile with up to four characters. */
export const tileOf = (text: string, colour: string) => addressOf('tile', text, { colour });
/** A league's initials: "MFL". */
export const emblemOf = ({ name }: Pick<Competition, 'name'>) =>
  tileOf([...name.matchAll(/\b[A-Z]/g)].join('').slice(0, 4), '#1f2d3d');
/**
 * With a number in the address drawPicture writes it on the outline of a shirt; without one it
 * draws the plain close-up.
 */
export const jerseyOf = (team: Pick<Side, 'colour'>, number: number) => addressOf('jersey', number, team);
/** A white one, for whoever writes the player's number on it. */
export const plainJerseyOf = (team: Pick<Side, 'colour'>) => addressOf('jersey', '', team);

/** One with a line of text, twice as wide as high. */
export const posterOf = (text: string, colour: string) =>
  `/images/poster/${encodeURIComponent(text)}-${colour.slice(1)}.svg`;
/** A wide one with a line of text. */
export const bannerOf = (text: string, colour: string) =>
  `/images/banner/${encodeURIComponent(text)}-${colour.slice(1)}.svg`;

/** Three cards in a hand, before nothing. */
export const cardFan = '/images/game/card-fan.svg';

/**
 * Numeric references such as &#38; for "&" work in any XML. All signs are replaced in one pass, so
 * the "&" of a reference is not escaped again.
 */
const escapeForXml = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** In two lines of nearly the same length. */
function breakInTwo(text: string): [string, string] {
  const words = text.split(' ');
  // One candidate for a break after each word. The last leaves the second line empty, which is how
  // a single word is handled. Splitting always yields at least one part, so reduce below has
  // something to start from.
  const breaks = words.map((_, index): [string, string] => [
    words.slice(0, index + 1).join(' '),
    words.slice(index + 1).join(' '),
  ]);
  const longest = (lines: [string, string]) => Math.max(...lines.map((line) => line.length));
  // The split whose longer line is shortest wins, the earlier one on a tie. "Profit boost tonight"
  // breaks after "boost": 12 characters at most, against 13 for a break after "Profit".
  return breaks.reduce((best, lines) => (longest(lines) < longest(best) ? lines : best));
}

/** What a banner is about, in a square of 24: the first that its text names. */
const emblems: readonly [about: RegExp, outline: string][] = [
  [/boost/i, 'M13.5 1.5 4 13.5H11L9.5 22.5 20 9.5H13L13.5 1.5Z'],
  [/sweat|back/i, 'M12 1.5 21 5V11.5C21 17 17 21 12 22.5C7 21 3 17 3 11.5V5ZM7 12 10.8 15.8 17.2 8.6 10.8 15.8'],
  [
    /./,
    'M2.5 7H21.5V11.5H2.5ZM4 11.5H20V22H4ZM12 7V22M12 7C5 7 6.5 1 9.5 2.2 11 2.8 12 7 12 7ZM12 7C19 7 17.5 1 14.5 2.2 13 2.8 12 7 12 7Z',
  ],
];

/**
 * The background paths in drawBanner are drawn for exactly this height.
 */
const BANNER_HEIGHT = 110;
/**
 * Half the width of 312.
 */
const POSTER_HEIGHT = 156;

function drawBanner(text: string, colour: string, height = BANNER_HEIGHT) {
  // A taller picture grows equally above and below the banner: at 156 the view starts at -23 and
  // ends at 133. The background is stretched to fill it, while text and emblem keep their size and
  // stay in the middle.
  const top = (BANNER_HEIGHT - height) / 2;
  // Broken first and escaped after, so that the longer escaped signs do not count towards the
  // length of a line.
  const [first, second] = breakInTwo(text).map(escapeForXml);
  // The order of the list decides: "Boost your cash back" gets the emblem for boost, though it
  // also names "back".
  const emblem = emblems.find(([about]) => about.test(text))?.[1];
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 ${top} 312 ${height}"><defs><linearGradient id="shade" x2="1" y2="1"><stop
    stop-opacity="0"/><stop offset="1" stop-opacity=".45"/></linearGradient></defs><g transform="translate(0 ${top}) scale(1 ${height / BANNER_HEIGHT})"><path fill="#${colour}"
    d="M0 0H312V110H0Z"/><path fill="url(#shade)" d="M0 0H312V110H0Z"/><path fill="#fff" fill-opacity=".07"
    d="M196 0H236L192 110H152ZM252 0H312V24L278 110H208Z"/></g><g fill="#fff" font-family="Inter, Arial, sans-serif"
    font-size="25" font-weight="700"><text x="20" y="51">${first}</text><text x="20" y="81">${second}</text></g><path
    fill="#fff" fill-opacity=".16" stroke="#fff" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round"
    transform="translate(224 24) scale(2.6)" d="${emblem}"/></svg>`;
}

const launcherColours = ['#0b5563', '#155e4b', '#1e4a6d', '#3a4a63', '#453a78'];

/** Three selections that make one bet, in a colour for each sport. */
function drawLauncher(eventTypeId: number) {
  // The remainder picks the colour, so it is stable for a sport, yet two sports can share one:
  // both 2 and 7 give the third.
  const colour = launcherColours[eventTypeId % launcherColours.length];
  // The point (x, y) is the top left corner of a card.
  const card = (x: number, y: number) => `<g transform="translate(${x} ${y})"><rect width="76" height="56" rx="8"
    fill="#fff" fill-opacity=".94"/><circle cx="20" cy="20" r="9" fill="${colour}"/><path stroke="${colour}"
    stroke-width="5" stroke-linecap="round" stroke-opacity=".55" d="M38 16H62M38 26H54M14 42H62"/></g>`;
  // The dotted line runs through the centres of the cards, for example (57 + 38, 58 + 28) = (95,
  // 86). The cards come after it and cover it where they lie.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 390 150" preserveAspectRatio="xMidYMid slice"><path
    fill="${colour}" d="M0 0H390V150H0Z"/><path fill="#fff" fill-opacity=".08"
    d="M40 0H90L30 150H-20ZM200 0H250L190 150H140ZM360 0H410L350 150H300Z"/><path fill="none" stroke="#fff" stroke-width="3"
    stroke-dasharray="2 8" stroke-linecap="round" d="M95 86 195 60 295 86"/>${card(57, 58)}${card(157, 32)}${card(257, 58)}</svg>`;
}

/**
 * The pivot (100, 150) lies below the card and outside the view, which makes the cards spread as
 * if held in a hand.
 */
const fannedCard = (angle: number, colour: string) => `<g transform="rotate(${angle} 100 150)"><rect x="72" y="24"
  width="56" height="80" rx="6" fill="${colour}" stroke="#fff" stroke-opacity=".35" stroke-width="1.5"/><path fill="#fff"
  fill-opacity=".3" d="M100 46 112 64 100 82 88 64Z"/></g>`;
/**
 * The opacity is on the group, so the cards fade as one picture and do not shine through each
 * other. Each later card lies over the one before.
 */
const drawnCardFan = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 110"><g opacity=".5">${fannedCard(-26, '#22307a')}${fannedCard(
  0,
  '#2c3e9e',
)}${fannedCard(26, '#3a4fc0')}</g></svg>`;

/**
 * Drawn in a square of 64. The keys are the kinds that may stand in an address.
 */
const outlines: Readonly<Partial<Record<string, string>>> = {
  badge: 'M32 2 L60 11 V33 C60 48 48 58 32 62 C16 58 4 48 4 33 V11 Z',
  jersey: 'M22 4 H42 L62 15 L55 29 L49 26 V61 H15 V26 L9 29 L2 15 Z',
  helmet: 'M8 40C6 20 18 8 34 8C50 8 58 20 58 32H44L40 42V52H22C14 52 9 48 8 40Z',
  tile: 'M0 0 H64 V64 H0 Z',
};

const silhouette = 'M32 12a11 11 0 1 0 0 22a11 11 0 0 0 0-22zM10 64c0-15 9-23 22-23s22 8 22 23z';

/** The picture behind an address of this file, or a headshot of nobody; nothing for any other. */
export function drawPicture(path: string): string | undefined {
  // The name is ignored: every headshot gets the same silhouette.
  if (/^\/images\/headshots\/\w+\.png$/.test(path)) {
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><path fill="#7B8B94" d="${silhouette}"/></svg>`;
  }
  if (path === cardFan) return drawnCardFan;
  // The text may hold hyphens itself, as the colour is taken from the last one. Nothing here
  // undoes encodeURIComponent, so the path has to arrive decoded, or "Money back" would be drawn
  // as "Money%20back".
  const [, shape, bannerText, bannerColour] =
    /^\/images\/(banner|poster)\/([^/]{1,120})-([0-9a-f]{6})\.svg$/.exec(path) ?? [];
  if (bannerText && bannerColour) {
    return drawBanner(bannerText, bannerColour, shape === 'poster' ? POSTER_HEIGHT : BANNER_HEIGHT);
  }
  if (path === '/images/promotions/default_hub.jpg') return drawBanner('', '155e4b', POSTER_HEIGHT);
  if (/^\/images\/vip\/onboarding\/\w+\.png$/.test(path)) return drawBanner('Quorvel VIP', '1f2d3d');
  // Any one-digit scale gets the same drawing, since SVG fits every size.
  const [, eventTypeId] = /^\/images\/obp\/kelvora\/launchers\/(\d+)\/launcher-small\.png\.@\dx$/.exec(path) ?? [];
  if (eventTypeId) return drawLauncher(Number(eventTypeId));
  // The text may be empty here, as it is for helmets and plain jerseys.
  const [, kind = '', text, colour] = /^\/images\/(\w+)\/([^/]{0,4})-([0-9a-f]{6})\.svg$/.exec(path) ?? [];
  const outline = outlines[kind];
  if (!outline) return undefined;
  // This has to come before the check for empty text: helmet addresses have none and would
  // otherwise be drawn as plain jerseys.
  if (kind === 'helmet') {
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><path fill="#${colour}" stroke="#fff"
      d="${outline}"/><path fill="none" stroke="#C6D1D6" stroke-width="3" d="M42 40H60V54H38M50 32V54"/></svg>`;
  }
  if (!text) {
    // Seen from so near that a round frame cuts nothing off.
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><path fill="#${colour}" d="M0 0H64V64H0Z"/><path
      fill="#fff" d="M22 6C25 14 39 14 42 6L56 12L52 30V64H12V30L8 12Z"/></svg>`;
  }
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><path fill="#${colour}" d="${outline}"/><text
    x="32" y="40" fill="#fff" font-family="sans-serif" font-size="19" font-weight="700" text-anchor="middle">${escapeForXml(text)}</text></svg>`;
}
