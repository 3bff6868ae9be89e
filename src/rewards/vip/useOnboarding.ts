import { useState } from 'react';
import { type EventName, EventNames } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { AppStorage } from '#/config/storage/storageTypes';
import { PAGE_STORAGE_KEY, SLIDE_STORAGE_KEY } from '../model/vipProgress';
import {
  getAnalyticsIndex,
  getNextStep,
  getPreviousStep,
  getStepAfterSwipe,
  getTrackingTitle,
  type OnboardingStep,
  Page,
  VIP_PAGES,
  VIP_SLIDES,
} from './onboardingSteps';

function readStep(storage: AppStorage): OnboardingStep {
  const page = VIP_PAGES.find((one) => one === storage.getItem(PAGE_STORAGE_KEY));
  const slide = VIP_SLIDES.find((one) => one === storage.getItem(SLIDE_STORAGE_KEY));
  return { page: page ?? Page.SUMMARY, slide: slide ?? 'INVITATION' };
}

/** Who closes the invitation half-way comes back to the same step. */
export function useOnboarding() {
  const { storage, analytics } = useDependencies();
  const [step, setStep] = useState(() => readStep(storage));

  const log = (event: EventName, properties: object = {}) =>
    analytics.log(event, {
      'Text Header': getTrackingTitle(step),
      ...(step.page === Page.SUMMARY && { 'Modal Index': getAnalyticsIndex(step) }),
      ...properties,
    });
  function go(next: OnboardingStep) {
    storage.setItem(PAGE_STORAGE_KEY, next.page);
    storage.setItem(SLIDE_STORAGE_KEY, next.slide);
    setStep(next);
  }

  return {
    step,
    log,
    goNext: () => go(getNextStep(step)),
    goBack: () => go(getPreviousStep(step)),
    goTo: (page: Page) => go({ ...step, page }),
    swipe(direction: 'left' | 'right') {
      const next = getStepAfterSwipe(step, direction);
      if (next.page === step.page && next.slide === step.slide) return;
      log(EventNames.VIP_MODAL_SWIPED, {
        'Modal Index': getAnalyticsIndex(step),
        'Interaction Type': `${direction}_swipe`,
      });
      go(next);
    },
  };
}
export type Onboarding = ReturnType<typeof useOnboarding>;
