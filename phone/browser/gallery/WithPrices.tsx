/*
 * Fills the store with a sample event and its markets for the components inside. This happens in
 * an effect, so the children render once before the data is there. It needs a Redux provider above
 * it.
 */
import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { useStore } from 'react-redux';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { receiveEventRecords } from '#/store/content/contentActions';
import { openMarkets } from '#/testing/marketRecords';
import { sampleEvent, sampleMarkets } from '#/testing/sampleMarkets';

/**
 * Stands in for a navigator: the screen counts as focused, and listeners are never called.
 */
const navigation = { isFocused: () => true, addListener: () => () => undefined } as never;

/** The markets of the samples are open, with prices. */
export function WithPrices({ children }: { children: ReactNode }) {
  const store = useStore();
  useEffect(() => {
    store.dispatch(receiveEventRecords({ events: { 1: sampleEvent } }));
    openMarkets(store, ...sampleMarkets);
  }, [store]);
  return (
    <NavigationContext value={navigation}>
      <Box marginX={-16} backgroundColor="screen">
        {children}
      </Box>
    </NavigationContext>
  );
}
