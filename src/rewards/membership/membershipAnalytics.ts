import { EventNames, ModuleNames } from '#/analytics';
import type { AppThunk } from '#/store/storeTypes';

interface MembershipEvent {
  module?: ModuleNames;
  linkUrl?: string;
  linkText?: string;
  /** From 1. */
  position?: number;
  faq?: string;
  textHeader?: string;
  textBody?: string;
}

/** What happens on one screen names that screen. */
const modules = {
  [EventNames.QV_PRO_INTRO_MODAL_VIEWED]: ModuleNames.QV_PRO_INTRO_MODAL,
  [EventNames.QV_PRO_INTRO_MODAL_CLOSED]: ModuleNames.QV_PRO_INTRO_MODAL,
  [EventNames.QV_PRO_SUCCESS_MODAL_VIEWED]: ModuleNames.QV_PRO_SUCCESS_MODAL,
  [EventNames.QV_PRO_SUCCESS_MODAL_CLOSED]: ModuleNames.QV_PRO_SUCCESS_MODAL,
  [EventNames.QV_PRO_HUB_PRE_PAGE_VIEWED]: ModuleNames.QV_PRO_PROGRAM_PAGE,
  [EventNames.QV_PRO_HUB_POST_PAGE_VIEWED]: ModuleNames.QV_PRO_PROGRAM_PAGE,
  // For a page of the membership's own terms: today they stand with its promotion.
  [EventNames.QV_PRO_TERMS_AND_CONDITIONS_VIEWED]: ModuleNames.QV_PRO_PROGRAM_PAGE,
  [EventNames.QV_PRO_CTA_CLICKED]: undefined,
  [EventNames.QV_PRO_FAQ_SELECTED]: undefined,
  [EventNames.QV_PRO_SUBSCRIBE_CLICKED]: undefined,
  [EventNames.QV_PRO_REWARD_HUB_CLICKED]: undefined,
} as const;

export type MembershipEventName = keyof typeof modules;

export const qvProAnalyticsThunk =
  (eventName: MembershipEventName, event: MembershipEvent = {}): AppThunk =>
  (_dispatch, _getState, { analytics }) =>
    analytics.log(eventName, { module: modules[eventName], ...event });
