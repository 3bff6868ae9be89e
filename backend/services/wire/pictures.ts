import type { Side } from '../../world/worldTypes.ts';

// The address holds all that a picture shows, so nothing has to be looked up to draw it.
const addressOf = (kind: string, text: string | number, { colour }: Pick<Side, 'colour'>) =>
  `/images/${kind}/${text}-${colour.slice(1)}.svg`;

export const badgeOf = (team: Pick<Side, 'abbreviation' | 'colour'>) => addressOf('badge', team.abbreviation, team);
/** It looks to the right. */
export const helmetOf = (team: Pick<Side, 'colour'>) => addressOf('helmet', '', team);
/** A plain tile with up to four characters. */
export const tileOf = (text: string, colour: string) => addressOf('tile', text, { colour });
export const jerseyOf = (team: Pick<Side, 'colour'>, number: number) => addressOf('jersey', number, team);
/** A white one, for whoever writes the player's number on it. */
export const plainJerseyOf = (team: Pick<Side, 'colour'>) => addressOf('jersey', '', team);

/** A wide one with a line of text. */
export const bannerOf = (text: string, colour: string) =>
  `/images/banner/${encodeURIComponent(text)}-${colour.slice(1)}.svg`;

const escapeForXml = (text: string) => text.replace(/[&<>"']/g, (sign) => `&#${sign.charCodeAt(0)};`);

function drawBanner(text: string, colour: string) {
  const [first = '', ...rest] = text.split(' ');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 312 110"><path fill="#${colour}" d="M0 0H312V110H0Z"/><g
    fill="#fff" font-family="sans-serif" font-weight="700"><g fill-opacity=".14"><circle cx="270" cy="24" r="64"/><circle
    cx="214" cy="116" r="44"/></g><text x="24" y="56" font-size="34">${escapeForXml(first)}</text><text x="24" y="84"
    font-size="19">${escapeForXml(rest.join(' '))}</text></g></svg>`;
}

const outlines: Readonly<Partial<Record<string, string>>> = {
  badge: 'M32 2 L60 11 V33 C60 48 48 58 32 62 C16 58 4 48 4 33 V11 Z',
  jersey: 'M22 4 H42 L62 15 L55 29 L49 26 V61 H15 V26 L9 29 L2 15 Z',
  helmet: 'M8 40C6 20 18 8 34 8C50 8 58 20 58 32H44L40 42V52H22C14 52 9 48 8 40Z',
  tile: 'M0 0 H64 V64 H0 Z',
};

const silhouette = 'M32 12a11 11 0 1 0 0 22a11 11 0 0 0 0-22zM10 64c0-15 9-23 22-23s22 8 22 23z';

/** The picture behind an address of this file, or a headshot of nobody; nothing for any other. */
export function drawPicture(path: string): string | undefined {
  if (/^\/images\/headshots\/\w+\.png$/.test(path)) {
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><path fill="#7B8B94" d="${silhouette}"/></svg>`;
  }
  const [, bannerText, bannerColour] = /^\/images\/banner\/([^/]{1,120})-([0-9a-f]{6})\.svg$/.exec(path) ?? [];
  if (bannerText && bannerColour) return drawBanner(bannerText, bannerColour);
  const [, kind = '', text, colour] = /^\/images\/(\w+)\/([\w ]{0,4})-([0-9a-f]{6})\.svg$/.exec(path) ?? [];
  const outline = outlines[kind];
  if (!outline) return undefined;
  if (kind === 'helmet') {
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><path fill="#${colour}" stroke="#fff"
      d="${outline}"/><path fill="none" stroke="#C6D1D6" stroke-width="3" d="M42 40H60V54H38M50 32V54"/></svg>`;
  }
  if (!text) {
    return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><path fill="#fff" stroke="#${colour}" stroke-width="4" d="${outline}"/></svg>`;
  }
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><path fill="#${colour}" d="${outline}"/><text
    x="32" y="40" fill="#fff" font-family="sans-serif" font-size="19" font-weight="700" text-anchor="middle">${text}</text></svg>`;
}
