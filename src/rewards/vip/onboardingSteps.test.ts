import { expect, test } from 'vitest';
import {
  getAnalyticsIndex,
  getNextStep,
  getPreviousStep,
  getStepAfterSwipe,
  type OnboardingStep,
} from './onboardingSteps';

const first: OnboardingStep = { page: 'SUMMARY', slide: 'INVITATION' };
const third: OnboardingStep = { page: 'SUMMARY', slide: 'ACCOUNT_MANAGER' };
const last: OnboardingStep = { page: 'SUMMARY', slide: 'FASTER_WITHDRAWALS' };
const signUp: OnboardingStep = { page: 'SIGN_UP', slide: 'FASTER_WITHDRAWALS' };
const welcome: OnboardingStep = { page: 'WELCOME', slide: 'FASTER_WITHDRAWALS' };

test.each([
  {
    from: first,
    index: 1,
    next: 'EXCLUSIVE_OFFER',
    previous: 'INVITATION',
    left: 'EXCLUSIVE_OFFER',
    right: 'INVITATION',
  },
  {
    from: third,
    index: 3,
    next: 'FASTER_WITHDRAWALS',
    previous: 'EXCLUSIVE_OFFER',
    left: 'FASTER_WITHDRAWALS',
    right: 'EXCLUSIVE_OFFER',
  },
  {
    from: last,
    index: 4,
    next: 'SIGN_UP',
    previous: 'ACCOUNT_MANAGER',
    left: 'FASTER_WITHDRAWALS',
    right: 'ACCOUNT_MANAGER',
  },
  {
    from: signUp,
    index: 5,
    next: 'SIGN_UP',
    previous: 'FASTER_WITHDRAWALS',
    left: 'SIGN_UP',
    right: 'FASTER_WITHDRAWALS',
  },
  { from: welcome, index: 6, next: 'WELCOME', previous: 'WELCOME', left: 'WELCOME', right: 'WELCOME' },
])('step $index leads to $next and back to $previous', ({ from, index, ...expected }) => {
  const nameOf = ({ page, slide }: OnboardingStep) => (page === 'SUMMARY' ? slide : page);
  expect(getAnalyticsIndex(from)).toBe(index);
  expect({
    next: nameOf(getNextStep(from)),
    previous: nameOf(getPreviousStep(from)),
    left: nameOf(getStepAfterSwipe(from, 'left')),
    right: nameOf(getStepAfterSwipe(from, 'right')),
  }).toEqual(expected);
});
