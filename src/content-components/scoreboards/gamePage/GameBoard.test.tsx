import { expect, onTestFinished, test } from 'vitest';
import { page } from 'vitest/browser';
import { EventTypeId } from '#/config/sports/eventTypeId';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { renderInApp } from '#/testing/renderInApp';
import type { HeaderScore } from '#/services/documents/live/scores';
import { GameBoard } from './GameBoard';
import { toBoardScore } from './scores/boardScore';
import { getTeamsBySide } from './scores/boardTeams';

const teams = getTeamsBySide({ name: 'Harbors' }, { name: 'Otters', abbrName: 'OTT', logo: 'data:,' }, true);

async function draw(eventTypeId: number, score: HeaderScore, width = 390) {
  const board = { ...teams, eventTypeId, isOver: false, hasHelmets: false };
  const { screen } = await renderInApp(
    <Column width={width}>
      <GameBoard {...board} score={toBoardScore({ score })} />
    </Column>,
  );
  return screen;
}

test('before a kick-off, which has no place on the field, the board says who has the ball', async () => {
  const screen = await draw(EventTypeId.AMERICAN_FOOTBALL, { possession: 'home', clock: 'Q1 15:00' });
  await expect.element(screen.getByLabelText('has the ball')).toBeVisible();
});

test('on a wide page the ball is beside the team that has it', async () => {
  const screen = await draw(EventTypeId.AMERICAN_FOOTBALL, { possession: 'home', clock: 'Q1 15:00' }, 540);
  const ball = screen.getByLabelText('has the ball').element().getBoundingClientRect();
  const team = screen.getByText('Harbors').element().getBoundingClientRect();
  expect(Math.min(Math.abs(team.left - ball.right), Math.abs(ball.left - team.right))).toBeLessThan(20);
});

test('a basketball game without a clock is said to be live, and what interrupts it', async () => {
  const screen = await draw(EventTypeId.BASKETBALL, { break: { type: 'timeout', team: 'home', text: 'Timeout' } });
  await expect.element(screen.getByText('LIVE')).toBeVisible();
  await expect.element(screen.getByText('Timeout')).toBeVisible();
});

test('a basketball team’s badge stays where it is when the first fouls are told', async () => {
  async function findBadge(score: HeaderScore) {
    const screen = await draw(EventTypeId.BASKETBALL, score);
    const startOf = (testID: string) => screen.getByTestId(testID).element().getBoundingClientRect().x;
    const place = startOf('left-team-logo') - startOf('left-team');
    await screen.unmount();
    return place;
  }
  const fouls = { home: 3, away: 4 };
  expect(await findBadge({})).toBe(await findBadge({ fouls }));
});

test.each([320, 390, 430])(
  'on a display of %i points a timeout leaves a football board as high as it was',
  async (width) => {
    const former = { width: window.innerWidth, height: window.innerHeight };
    await page.viewport(width, 800);
    onTestFinished(() => page.viewport(former.width, former.height));
    async function measure(score: HeaderScore) {
      const screen = await draw(EventTypeId.AMERICAN_FOOTBALL, { clock: 'Q4 12:49', ...score }, width);
      await expect.element(screen.getByText('Q4 12:49')).toBeVisible();
      const board = screen.getByTestId('left-team').element().parentElement?.parentElement;
      const height = board?.getBoundingClientRect().height;
      await screen.unmount();
      return height;
    }
    const timeout = { break: { type: 'timeout', team: 'home', text: 'Timeout' } } as const;
    const heights: (number | undefined)[] = [];
    for (const location of ['1st & 10 at QUI 47', '1st & Goal at WES 10']) {
      heights.push(await measure({ location }), await measure({ location, ...timeout }));
    }
    expect(heights).toEqual(heights.map(() => heights[0]));
  },
);
