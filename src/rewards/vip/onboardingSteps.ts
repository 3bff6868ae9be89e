export const Page = { SUMMARY: 'SUMMARY', SIGN_UP: 'SIGN_UP', WELCOME: 'WELCOME', THANK_YOU: 'THANK_YOU' } as const;
export type Page = (typeof Page)[keyof typeof Page];

export const Slide = {
  INVITATION: 'INVITATION',
  EXCLUSIVE_OFFER: 'EXCLUSIVE_OFFER',
  ACCOUNT_MANAGER: 'ACCOUNT_MANAGER',
  FASTER_WITHDRAWALS: 'FASTER_WITHDRAWALS',
} as const;
export type Slide = (typeof Slide)[keyof typeof Slide];

export const VIP_PAGES: readonly Page[] = Object.values(Page);
export const VIP_SLIDES: readonly Slide[] = Object.values(Slide);

/** Where somebody is: the slide is that of the summary, also on later pages. */
export interface OnboardingStep {
  page: Page;
  slide: Slide;
}

/** What analytics call each step. */
const trackingTitles: Readonly<Record<Slide | Exclude<Page, 'SUMMARY'>, string>> = {
  INVITATION: "you're_invited",
  EXCLUSIVE_OFFER: 'exclusive_offers',
  ACCOUNT_MANAGER: 'dedicated_vip_account_manager',
  FASTER_WITHDRAWALS: 'faster_withdrawals',
  SIGN_UP: 'vip_attestation',
  WELCOME: 'welcome',
  THANK_YOU: 'thank_you',
};
export const getTrackingTitle = ({ page, slide }: OnboardingStep) =>
  trackingTitles[page === Page.SUMMARY ? slide : page];

/** From 1, through all slides and pages. */
export const getAnalyticsIndex = ({ page, slide }: OnboardingStep) =>
  page === Page.SUMMARY ? VIP_SLIDES.indexOf(slide) + 1 : VIP_SLIDES.length + VIP_PAGES.indexOf(page);

/** Through the slides to the sign-up; what follows depends on the customer's answer. */
export function getNextStep({ page, slide }: OnboardingStep): OnboardingStep {
  if (page !== Page.SUMMARY) return { page, slide };
  const next = VIP_SLIDES[VIP_SLIDES.indexOf(slide) + 1];
  return next ? { page, slide: next } : { page: Page.SIGN_UP, slide };
}

export function getPreviousStep({ page, slide }: OnboardingStep): OnboardingStep {
  if (page === Page.SIGN_UP) return { page: Page.SUMMARY, slide };
  const previous = VIP_SLIDES[VIP_SLIDES.indexOf(slide) - 1];
  return page === Page.SUMMARY && previous ? { page, slide: previous } : { page, slide };
}

/** A swipe leafs through the slides, and back from the sign-up: that page is reached on purpose only. */
export function getStepAfterSwipe(step: OnboardingStep, direction: 'left' | 'right'): OnboardingStep {
  if (direction === 'right') return getPreviousStep(step);
  const next = getNextStep(step);
  return next.page === Page.SUMMARY ? next : step;
}
