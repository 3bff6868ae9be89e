import { staticImage } from '#/config/environment/staticImage';

const fitted = '&auto=format&fit=max';

export const HERO_CARD_IMAGE_URL = `${staticImage('/images/pass-the-leg/hero.webp')}?w=1200&h=425${fitted}`;
export const HOW_IT_WORKS_IMAGE_URL = `${staticImage('/images/pass-the-leg/how-it-works.webp')}?w=1200&h=300${fitted}`;
export const HOW_IT_WORKS_INSTRUCTIONS_URL = `${staticImage('/images/pass-the-leg/instructions.png')}?w=800&h=1307${fitted}`;
