/**
 * Draws the membership pictures as SVG text and serves them by path. All of them are built once,
 * when the module loads, and kept in pictures under their names. membershipPictureOf turns such a
 * name into an address, and drawMembershipPicture takes the name out of the address again, so the
 * two must agree on folder and ending.
 */
const gold = '#f5c84b';

/** Drawn with a golden line in a square of 24. */
const icons = {
  boost: 'M13.5 2 4.5 13.5H11L9.5 22 19.5 10H13Z',
  back: 'M4 9H15A5 5 0 0 1 15 19H8M8 5 4 9 8 13',
  early: 'M12 4A8.5 8.5 0 1 0 12 21A8.5 8.5 0 1 0 12 4M12 8V12.5L15 14.5M9.5 1.5H14.5',
  card: 'M2.5 5.5H21.5V18.5H2.5ZM2.5 10H21.5M6 15H11',
  gift: 'M3 8H21V12H3ZM4.5 12H19.5V21H4.5ZM12 8V21M12 8C6 8 6.5 2.5 9.3 3.3 11 3.8 12 8 12 8ZM12 8C18 8 17.5 2.5 14.7 3.3 13 3.8 12 8 12 8Z',
  slip: 'M5 2.5H19V21.5L15.5 19.5 12 21.5 8.5 19.5 5 21.5ZM8.5 8H15.5M8.5 12H15.5',
} as const;

/**
 * Only the line is painted, never the inside, so an outline must read well as a bare stroke. The
 * width of 1.6 counts in units of the 24 square and grows with the icon.
 */
const drawIcon = (outline: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path fill="none"
  stroke="${gold}" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round" d="${outline}"/></svg>`;

/**
 * "slice" scales the ground until it covers its whole frame and cuts off what sticks out, so
 * nothing important may sit near the edges.
 */
const ground = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 390 600" preserveAspectRatio="xMidYMid slice"><defs><linearGradient
  id="ground" x2="0" y2="1"><stop stop-color="#3a3115"/><stop offset=".45" stop-color="#1c1b17"/><stop offset="1"
  stop-color="#141516"/></linearGradient></defs><path fill="url(#ground)" d="M0 0H390V600H0Z"/><path fill="none" stroke="${gold}"
  stroke-opacity=".16" d="M-40 210 250-80M-40 290 330-80M90 290 430-50M190 320 430 80"/></svg>`;

const logo = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 88"><path fill="none" stroke="${gold}" stroke-width="3"
  d="M1.5 1.5H238.5V86.5H1.5Z"/><text x="120" y="38" fill="#fff" font-family="Inter, Arial, sans-serif" font-size="22"
  font-weight="700" letter-spacing="5" text-anchor="middle">QUORVEL</text><text x="120" y="72" fill="${gold}"
  font-family="Inter, Arial, sans-serif" font-size="32" font-weight="700" letter-spacing="9" text-anchor="middle">PRO</text></svg>`;

/**
 * The icons are spread in last, so one named ground or logo would replace that picture.
 */
const pictures = {
  ground,
  logo,
  ...(Object.fromEntries(Object.entries(icons).map(([name, outline]) => [name, drawIcon(outline)])) as Record<
    keyof typeof icons,
    string
  >),
};

/**
 * The type lets only names of existing pictures through, so a misspelt one fails at compile time.
 */
export const membershipPictureOf = (name: keyof typeof pictures) => `/images/membership/${name}.svg`;

export function drawMembershipPicture(path: string): string | undefined {
  // When the path does not match, exec gives null and the name stays empty.
  const [, name = ''] = /^\/images\/membership\/(\w+)\.svg$/.exec(path) ?? [];
  // The pattern also matches words such as "constructor", which a plain object inherits. Asking
  // for an own property keeps those from being returned as pictures.
  return Object.hasOwn(pictures, name) ? pictures[name as keyof typeof pictures] : undefined;
}
