/*
 * Logs the viewing and closing of the dead heat sheet and presses on its link, each through an
 * analytics client that the caller passes in.
 */
import type { Dependencies } from '#/app/dependencies';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { BetModule, EventCategories, ModuleNames } from '#/analytics/catalogue/vocabulary';

type Analytics = Dependencies['analytics'];
const eventCategory = EventCategories.SPORTSBOOK;
const module = ModuleNames.DEAD_HEAT_MODAL;

/**
 * Goes under the my bets module, unlike the other two events.
 */
export const deadHeatModalViewed = (analytics: Analytics) =>
  analytics.log(EventNames.DEAD_HEAT_MODAL_VIEWED, () => ({ eventCategory, module: BetModule.MYBETS }));

export const deadHeatModalClosed = (analytics: Analytics) =>
  analytics.log(EventNames.DEAD_HEAT_MODAL_CLOSED, () => ({ eventCategory, module }));

/**
 * LinkText is the same for each press; only LinkURL varies.
 */
export const deadHeatModalLinkClicked = (analytics: Analytics, LinkURL: string) =>
  analytics.log(EventNames.DEAD_HEAT_LINK_CLICKED, () => ({
    eventCategory,
    module,
    LinkText: 'how_to_calculate_dead_heat',
    LinkURL,
  }));
