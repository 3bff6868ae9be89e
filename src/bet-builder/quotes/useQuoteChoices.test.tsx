import axios from 'axios';
import type { ReactNode } from 'react';
import { expect, test } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import type { Dependencies } from '#/app/dependencies';
import { DependencyProvider } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { useQuoteChoices } from './useQuoteChoices';

test('a card whose new options bring no choices waits for no prices, though those of the former ones were asked', async () => {
  const getQuoteForChoices = () => ({ promise: new Promise(() => undefined), cancelToken: axios.CancelToken.source() });
  const dependencies = { methods: { [HostType.QIB]: { getQuoteForChoices } }, store: { getState: () => ({}) } };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <DependencyProvider value={dependencies as unknown as Dependencies}>{children}</DependencyProvider>
  );
  const { result, act } = await renderHook(() => useQuoteChoices(() => ({})), { wrapper });
  await act(() => void result.current.quoteChoices(['former']));
  expect(result.current.isQuoteLoading).toBe(true);
  await act(() => {
    result.current.cancelRequest();
    void result.current.quoteChoices([]);
  });
  expect(result.current.isQuoteLoading).toBe(false);
});
