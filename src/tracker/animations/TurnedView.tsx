import { StyleSheet } from 'react-native';
import { Easing } from 'react-native-reanimated';
import { FADE_ANIMATION_DURATION } from '../model/timing';
import { PassingLayer, type PassingLayerProps } from './PassingLayer';

interface TurnedViewProps extends Pick<PassingLayerProps, 'isDisplayed' | 'lifetime' | 'isThereAtOnce' | 'children'> {
  backgroundColor: string;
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
