// Pictures that explain how friends build one bet together.

const ground = '#0b2a4a';
/**
 * The chain gives each friend one colour. The four steps go round the list, so the last one has
 * the first colour again (3 % 3 = 0).
 */
const friends = ['#2f6fde', '#2b8a57', '#b3402e'] as const;

/**
 * The point (x, y) is the centre of the circle, as all shapes are drawn around the origin and then
 * moved.
 */
const friend = (
  x: number,
  y: number,
  colour: string,
) => `<g transform="translate(${x} ${y})"><circle r="46" fill="${colour}"
  stroke="#fff" stroke-width="5"/><circle cy="-12" r="15" fill="#fff"/><path fill="#fff" d="M-26 26C-24 8-12 6 0 6S24 8 26 26Z"/></g>`;

/** Three friends whose legs make one bet, around (600, y). */
const chain = (y: number) => `<path d="M400 ${y}H800" stroke="#fff" stroke-width="6" stroke-dasharray="2 16"
  stroke-linecap="round"/>${friends.map((colour, index) => friend(400 + index * 200, y, colour)).join('')}`;

/**
 * Both stripes lean: their lower ends lie a third of the height further left. At height 300 the
 * first runs from 250–370 at the top to 150–270 at the bottom.
 */
const stripes = (height: number) =>
  `<path fill="#fff" fill-opacity=".05" d="M250 0H370L${370 - height / 3} ${height}H${250 - height / 3}ZM880 0H960L${960 - height / 3} ${height}H${880 - height / 3}Z"/>`;

/**
 * The view box equals the size, so content is placed in pixels. The ground is painted first and
 * would cover anything put before it.
 */
const draw = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" font-family="Inter, Arial, sans-serif"><path
  fill="${ground}" d="M0 0H${width}V${height}H0Z"/>${content}</svg>`;

const steps = [
  ['Start a group build', 'It takes one press.'],
  ['Invite your friends', 'Send them the link.'],
  ['Everyone adds legs', 'Press the odds of any game.'],
  ['Add it to your betslip', 'With 3 legs from 2 friends.'],
] as const;

/**
 * Steps stand 300 apart, from 120 down to 1020. The dotted line ends at 276, just above the next
 * circle, whose top is at 304 in this group's coordinates; the last step has no next one and gets
 * no line.
 */
const drawStep = (
  [title, text]: (typeof steps)[number],
  index: number,
) => `<g transform="translate(60 ${120 + index * 300})">
  <circle cx="60" cy="60" r="56" fill="${friends[index % friends.length]}"/><text x="60" y="80" fill="#fff" font-size="56"
  font-weight="700" text-anchor="middle">${index + 1}</text><text x="156" y="52" fill="#fff" font-size="46"
  font-weight="700">${title}</text><text x="156" y="106" fill="#cfdbe6" font-size="38">${text}</text>${
    index < steps.length - 1
      ? '<path d="M60 140V276" stroke="#fff" stroke-width="6" stroke-dasharray="2 16" stroke-linecap="round"/>'
      : ''
  }</g>`;

/**
 * Drawn once, when the module loads. The values are SVG text, whatever ending the key has.
 */
const pictures: Readonly<Partial<Record<string, string>>> = {
  'hero.webp': draw(1200, 425, stripes(425) + chain(130)),
  'how-it-works.webp': draw(1200, 300, stripes(300) + chain(150)),
  'instructions.png': draw(800, 1307, steps.map(drawStep).join('')),
};

/**
 * The pattern takes a single file name directly in this folder; a path that does not match finds
 * no picture and gives undefined.
 */
export const drawGroupBuildPicture = (path: string): string | undefined =>
  pictures[/^\/images\/pass-the-leg\/([\w.-]+)$/.exec(path)?.[1] ?? ''];
