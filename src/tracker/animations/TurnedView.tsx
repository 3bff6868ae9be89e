import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Easing } from 'react-native-reanimated';
import { FADE_ANIMATION_DURATION } from '../model/timing';
import { PassingLayer } from './PassingLayer';

interface TurnedViewProps {
  isDisplayed: boolean;
  /** In ms; absent for one that is ended by what follows. */
  lifetime?: number;
  /** It takes over from one that looks the same. */
  isThereAtOnce?: boolean;
  backgroundColor: string;
  children: ReactNode;
}

/** The view turns to the goal: first the ground covers the game, then comes what stands on it. It goes in reverse. */
export const TurnedView = ({ lifetime, backgroundColor, children, ...layer }: TurnedViewProps) => (
  <PassingLayer {...layer} lifetime={lifetime} easing={Easing.poly(4)} style={{ ...styles.ground, backgroundColor }}>
    <PassingLayer
      {...layer}
      delay={FADE_ANIMATION_DURATION}
      lifetime={lifetime && lifetime - FADE_ANIMATION_DURATION}
      style={styles.view}
    >
      {children}
    </PassingLayer>
  </PassingLayer>
);

const styles = StyleSheet.create({
  ground: { borderRadius: 5, overflow: 'hidden' },
  view: { alignItems: 'center', justifyContent: 'center' },
});
