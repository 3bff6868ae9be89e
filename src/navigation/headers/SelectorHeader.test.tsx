import { expect, test, vi } from 'vitest';
import { rootReducer, type RootState } from '#/app/store/rootReducer';
import { renderInApp } from '#/testing/renderInApp';
import { SelectorHeader } from './SelectorHeader';

test('the strip of sports counts live events on the live link alone, and goes when its contents have failed', async () => {
  vi.stubGlobal('QVFeatureFlags', { get: () => undefined });
  const initial = rootReducer(undefined, { type: 'test' });
  const link = (id: number, appPageId: string, title: string) => ({
    id,
    linkType: 'IN_APP',
    linkIdentifier: { appPageId, options: { title } },
  });
  const stateWith = (site: object) =>
    ({
      ...initial,
      cache: { ...initial.cache, inPlayCount: { count: 150 } },
      static: { ...initial.static, POPULAR_BETTING: [link(1, 'live', 'Live Now'), link(2, 'refer', 'Refer')], ...site },
    }) as unknown as RootState;
  const { screen } = await renderInApp(<SelectorHeader />, { state: stateWith({ dataLoading: false }) });
  await expect.element(screen.getByRole('link', { name: 'Live Now' })).toHaveTextContent('99+Live Now');
  await expect.element(screen.getByRole('link', { name: 'Refer' })).toHaveTextContent(/^Refer$/);
  await screen.unmount();

  const { screen: failed } = await renderInApp(<SelectorHeader />, { state: stateWith({ networkError: true }) });
  expect(failed.container.textContent).toBe('');
});
