import { expect, test, vi } from 'vitest';
import { rootReducer, type RootState } from '#/app/store/rootReducer';
import { HostType } from '#/config/environment/hostTypes';
import { createTestFlags } from '#/config/flags/testFlags';
import { RouteNames } from '#/config/routes/routeNames';
import { OnlyScreen } from '#/testing/OnlyScreen';
import { renderInApp } from '#/testing/renderInApp';
import { GAME_PLAYED, promotionsActions } from '../../model/promotionsSlice';
import { PromotionDetails } from './PromotionDetails';

function renderDetails(answer: () => Promise<unknown>, state?: Partial<RootState>) {
  const getOnePromotion = { fetch: vi.fn(() => ({ promise: answer(), cancelToken: { cancel: vi.fn() } })) };
  return renderInApp(
    <OnlyScreen>
      <PromotionDetails promoCode="BOOST" />
    </OnlyScreen>,
    { state, dependencies: { methods: { [HostType.PAPI]: { getOnePromotion } }, featureFlags: createTestFlags({}) } },
  );
}

test('an offer tells what is left to do, and hides its terms when the customer has read them', async () => {
  const { screen } = await renderDetails(async () => ({
    promoCode: 'BOOST',
    title: 'Half as much again',
    termsAndConditions: 'Once per customer.',
    // Of $200 one is left to bet.
    steps: [{ label: 'Bet $200', progress: 99.5 }],
    customerPromotionState: {
      hasAccepted: true,
      groupedSteps: {
        completed: [{ action: 'Opt in', completed: true }],
        incomplete: [{ action: 'Place a bet', completed: false }],
      },
    },
  }));
  await expect.element(screen.getByText('Remaining steps')).toBeVisible();
  await expect.element(screen.getByText('99% complete')).toBeVisible();
  await expect.element(screen.getByLabelText('1. Place a bet')).toBeVisible();
  await screen.getByRole('button', { name: 'Hide terms and conditions' }).click();
  await expect.element(screen.getByText('Once per customer.')).not.toBeInTheDocument();
});

test('an offer that is over is not found; one that can not be had right now can be asked for again', async () => {
  const over = await renderDetails(() => Promise.reject({ status: 404 }));
  await expect.element(over.screen.getByText('Page not found')).toBeVisible();
  // Nor if a list still has it.
  over.store.dispatch(promotionsActions.receiveGetOnePromotion({ promoCode: 'BOOST', title: 'Half as much again' }));
  await expect.element(over.screen.getByText('Page not found')).toBeVisible();
  await over.screen.unmount();
  let isDown = true;
  const { screen } = await renderDetails(async () => {
    if (isDown) throw new Error('down');
    return { promoCode: 'BOOST', title: 'Half as much again' };
  });
  isDown = false;
  await screen.getByRole('button', { name: 'Try again' }).click();
  await expect.element(screen.getByText('Half as much again')).toBeVisible();
});

test('the way into the game of cards waits until its reward can be given, and leads back to one that was won', async () => {
  const { account } = rootReducer(undefined, { type: 'start' });
  const promotion = {
    promoCode: 'BOOST',
    title: 'Turn a card',
    callToAction: { text: 'Play now', route: { name: RouteNames.PROMOTIONS_WILDCARD } },
    customerPromotionState: { hasAccepted: true },
  };
  const stepAt = (progress: number) => ({ ...promotion, steps: [{ label: 'Turn one of three cards', progress }] });
  let answer = stepAt(0);
  const { screen, store } = await renderDetails(async () => answer, {
    account: { ...account, loginStatus: 'LOGGED_IN' },
  });
  await expect.element(screen.getByRole('button', { name: 'Verify Location' })).toBeVisible();
  answer = stepAt(100);
  store.dispatch(promotionsActions.receiveMerchandising({ generosityGames: { status: GAME_PLAYED } }));
  await expect.element(screen.getByRole('link', { name: /Play now/ })).toBeVisible();
  await expect.element(screen.getByText('100% complete')).toBeVisible();
});
