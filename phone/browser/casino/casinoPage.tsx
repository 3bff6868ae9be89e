/*
 * Holds what the casino pages share: access to a view's state, the common controls and styles, and
 * the automatic request for a location check. A page first calls useViewState, then hands the
 * result to Balance and, where play depends on location, to useLocationRequests. Everything a page
 * wants from the app leaves through its own send function.
 */
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { CasinoViewEventType } from '#/casino/bridge/bridgeNames';
import type { CasinoViewEvent } from '#/casino/bridge/bridgeTypes';
import type { CasinoViews, CasinoViewState } from '../../modules/casinoViews.ts';
import { useValue } from '../useValue.ts';

const dollars = new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD' });

/**
 * Follows the named view's value in the shell, and throws if the shell is not there yet. Pages may
 * therefore be rendered only after the phone has started.
 */
export function useViewState(name: keyof CasinoViews): CasinoViewState {
  const shell = window.phone?.shell;
  if (!shell) throw new Error('The phone has not started');
  return useValue(shell.casinoViews[name]);
}

/**
 * A button is loud unless isQuiet is set. The loud style comes last in the array because its
 * border colour has to override that of the plain button.
 */
export function Button({ label, isQuiet, onPress }: { label: string; isQuiet?: boolean; onPress(): void }) {
  return (
    <Pressable role="button" onPress={onPress} style={[styles.button, !isQuiet && styles.loud]}>
      <Text style={[styles.text, styles.strong]}>{label}</Text>
    </Pressable>
  );
}

export function Page({ title, children }: { title: string; children: ReactNode }) {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      {children}
    </ScrollView>
  );
}

/**
 * The token alone decides between login and balance. A missing balance counts as 0 and reads
 * "$0.00"; 1234.5 reads "$1,234.50".
 */
export function Balance({ walletBalances, authToken, onLogIn }: CasinoViewState & { onLogIn(): void }) {
  if (!authToken) return <Button isQuiet label="Log in" onPress={onLogIn} />;
  return <Text style={styles.text}>{`Balance ${dollars.format(walletBalances?.CASINO_PLAYABLE ?? 0)}`}</Text>;
}

export type Send = (event: CasinoViewEvent) => void;

/** A casino asks for the next check itself when it hears that the location is no longer good. */
export function useLocationRequests({ isBlocked, invalidation }: CasinoViewState, send: Send) {
  // Pages make a new send on every render. The effect event reaches the latest one without being a
  // dependency, which would repeat the request on every render.
  const ask = useEffectEvent(() => send({ type: CasinoViewEventType.CASINO_ON_TRIGGER_GEOLOCATION }));
  useEffect(() => {
    // Asks once for each change that leaves the view blocked with an invalidation, also on mount.
    // A block without an invalidation sends nothing.
    if (isBlocked && invalidation) ask();
  }, [isBlocked, invalidation]);
}

export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#1B1030' },
  content: { flexGrow: 1, padding: 16, gap: 16 },
  title: { color: '#FFFFFF', fontSize: 24, lineHeight: 30, fontWeight: '700' },
  text: { color: '#E9E2F7', fontSize: 16, lineHeight: 22 },
  strong: { fontWeight: '700', textAlign: 'center' },
  outcome: { color: '#F2C14E', fontSize: 20, lineHeight: 28, textAlign: 'center', marginVertical: 32 },
  button: {
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 24,
    borderWidth: 1,
    borderColor: '#8D74C9',
    justifyContent: 'center',
  },
  loud: { backgroundColor: '#6B3FD4', borderColor: '#6B3FD4' },
});
