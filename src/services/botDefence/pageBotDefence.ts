import type { PageBotDefence } from './web/corePxHandler';

/** Only a page without a shell defends itself. */
export const pageBotDefence: PageBotDefence | undefined = undefined;

export function startPageBotDefence() {}
