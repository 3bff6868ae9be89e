/** On a field of 100 by 60. */
const motifs = {
  cards: `<g stroke="#0004" stroke-width="1"><rect x="26" y="10" width="28" height="40" rx="4" fill="#fff"
    transform="rotate(-12 40 30)"/><rect x="46" y="10" width="28" height="40" rx="4" fill="#fff" transform="rotate(10 60 30)"/></g>
    <path transform="translate(40 30) rotate(-12)" fill="#b3261e" d="M0 9C-14-1-8-11 0-5C8-11 14-1 0 9z"/>
    <path transform="translate(60 30) rotate(10)" fill="#16202a" d="M0-10L8 0L0 10L-8 0z"/>`,
  wheel: `<circle cx="50" cy="30" r="27" fill="#f2c14e"/><circle cx="50" cy="30" r="23" fill="#16202a"/><g stroke="#b3261e"
    stroke-width="7"><path d="M50 8V52M28 30H72M34 14L66 46M34 46L66 14"/></g><circle cx="50" cy="30" r="10" fill="#f2c14e"/>`,
  reels: `<rect x="14" y="8" width="72" height="44" rx="7" fill="#f2c14e"/><g fill="#fff"><rect x="19" y="13" width="19" height="34"
    rx="3"/><rect x="40.5" y="13" width="19" height="34" rx="3"/><rect x="62" y="13" width="19" height="34" rx="3"/></g><g
    fill="#b3261e" font-family="sans-serif" font-size="24" font-weight="900" text-anchor="middle"><text x="28.5" y="39">7</text><text
    x="50" y="39">7</text><text x="71.5" y="39">7</text></g>`,
  dice: `<rect x="20" y="14" width="32" height="32" rx="7" fill="#fff" transform="rotate(-14 36 30)"/><rect x="50" y="16"
    width="32" height="32" rx="7" fill="#f2c14e" transform="rotate(12 66 32)"/><g fill="#16202a"><circle cx="36" cy="30" r="3.4"/><circle
    cx="28" cy="24" r="3.4"/><circle cx="44" cy="36" r="3.4"/><circle cx="60" cy="24" r="3.4"/><circle cx="73" cy="40" r="3.4"/></g>`,
  gem: `<path fill="#9be7f0" d="M30 8H70L84 24L50 56L16 24z"/><path fill="#fff" fill-opacity=".55" d="M30 8L40 24H16zM40
    24H60L50 56z"/><path fill="none" stroke="#fff" stroke-width="1.5" d="M16 24H84M30 8L40 24L50 8L60 24L70 8M40 24L50 56L60 24"/>`,
  star: `<path fill="#f2c14e" stroke="#fff" stroke-width="2" d="M50 4L58 21L77 23L63 36L67 55L50 45L33 55L37 36L23 23L42 21z"/>`,
  sun: `<circle cx="50" cy="30" r="20" fill="#f2c14e"/><path fill="#fff" fill-opacity=".85" d="M6 56L34 26L50 42L64 30L94 56z"/>`,
} as const;
/**
 * Taken from the keys above, so a new drawing is a new motif at once, and a game that names a
 * motif without a drawing doesn't compile.
 */
export type Motif = keyof typeof motifs;

interface PicturedGame {
  /**
   * Becomes part of the address. Only word characters and spaces, 1 to 40 of them, are recognised
   * again when the picture is drawn.
   */
  name: string;
  motif: Motif;
  /**
   * Written as '#' and six lower-case hex digits. The '#' is cut off for the address and put back
   * in the drawing; a short or upper-case form would not be recognised.
   */
  colour: string;
}

// The address holds all that a picture shows, so nothing has to be looked up to draw it.
const addressOf = (kind: string, { name, motif, colour }: PicturedGame) =>
  `/images/game-${kind}/${encodeURIComponent(name)}-${motif}-${colour.slice(1)}.svg`;

/**
 * For Lantern Luck the address ends in Lantern%20Luck-star-b3261e.svg. A change to name, motif or
 * colour changes the address, so a cached picture is never shown for the new look.
 */
export const backgroundOf = (game: PicturedGame) => addressOf('background', game);
/** Both in one. */
export const pictureOf = (game: PicturedGame) => addressOf('flattened', game);
export const logoOf = (game: PicturedGame) => addressOf('logo', game);

/**
 * Twelve wedges in steps of 30 degrees, from 0 to 330, go once around the point 50, 40. They are
 * 130 long and so reach past each edge of the field of 100 by 100. Made once and shared by all
 * backgrounds.
 */
const rays = Array.from(
  { length: 12 },
  (_, index) => `<path transform="rotate(${index * 30} 50 40)" d="M50 40L44-90H56z"/>`,
);

/**
 * Painted from back to front: the colour, the faint rays, then a shade that starts a fifth of the
 * way down and darkens to the bottom, where the logo's white text stands. The colour comes without
 * its '#'.
 */
const drawBackground = (
  colour: string,
) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><defs><linearGradient
  id="shade" x2="0" y2="1"><stop offset=".2" stop-opacity="0"/><stop offset="1" stop-opacity=".6"/></linearGradient></defs><path
  fill="#${colour}" d="M0 0H100V100H0z"/><g fill="#fff" fill-opacity=".1">${rays.join('')}</g><path fill="url(#shade)"
  d="M0 0H100V100H0z"/></svg>`;

function drawLogo(name: string, motif: Motif) {
  const words = name.split(' ');
  // From three words on, the last gets a line of its own: 'Grand Wheel Roulette' becomes 'Grand
  // Wheel' and 'Roulette'. Shorter names have one word on each line.
  const lines = words.length > 2 ? [words.slice(0, -1).join(' '), words.at(-1)] : words;
  // The longest line sets the size for all, up to 17: 'Grand Wheel' has 11 characters and gives
  // 150 / 11, about 13.6, while 'Lantern' would allow 21.4 and is held at 17.
  const size = Math.min(17, ...lines.map((line = '') => 150 / line.length));
  // Two lines have their baselines at 76 and 92, inside the field's height of 100.
  const texts = lines.map((line, index) => `<text x="50" y="${76 + index * 16}" font-size="${size}">${line}</text>`);
  // The motif's field of 100 by 60 shrinks to 84 by 50.4 and ends at about 56, above the text. The
  // name goes into the markup as it stands, so it relies on the pattern in drawGamePicture, which
  // lets no markup characters through.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><g transform="translate(8 6) scale(.84)">${motifs[motif]}</g><g
    fill="#fff" stroke="#0009" stroke-width="2.5" paint-order="stroke" font-family="sans-serif" font-weight="900"
    text-anchor="middle">${texts.join('')}</g></svg>`;
}

/** The picture behind an address of this file; nothing for any other. */
export function drawGamePicture(path: string): string | undefined {
  // The path has to be decoded already: a space matches, but the %20 of the address doesn't.
  const pattern = /^\/images\/game-(background|logo|flattened)\/([\w ]{1,40})-(\w+)-([0-9a-f]{6})\.svg$/;
  const [, kind, name = '', motif = '', colour = ''] = pattern.exec(path) ?? [];
  // hasOwn, because a word such as 'constructor' fits the pattern and would be found on any
  // object. After this check the cast to Motif below holds.
  if (!kind || !Object.hasOwn(motifs, motif)) return undefined;
  const background = drawBackground(colour);
  if (kind === 'background') return background;
  const logo = drawLogo(name, motif as Motif);
  // The logo is nested just before the background's closing tag, so it is painted on top. Both
  // have the same view box and therefore cover each other exactly.
  return kind === 'logo' ? logo : background.replace(/<\/svg>$/, `${logo}</svg>`);
}
