/*
 * Shows a banner with the fouling team's short name in the middle of its layer while a foul is
 * played. The timing props pass through to usePlayMotion; its progress drives the opacity and its
 * isDisplayed switches the layer in and out of the layout.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { DrawnText } from '../DrawnText';
import { type PlayAnimationProps, usePlayMotion } from '../animations/usePlayMotion';
import type { TeamDetails } from '../data/GameDataProvider';
import { FONTS } from '../model/looks';

/** A whistle stops the game: whose foul it was stands over the court. */
export function FoulAnimation({ team, ...motion }: PlayAnimationProps & { team: TeamDetails | undefined }) {
  const { isDisplayed, progress } = usePlayMotion(motion);
  // Opacity is the progress itself, so at 0.4 the banner is 40 percent opaque.
  const coming = useAnimatedStyle(() => ({ opacity: progress.get() }), [progress]);
  // An undefined team is allowed: the banner then reads FOUL without a name and gets no team
  // colour on its border.
  return (
    <Animated.View style={[styles.layer, coming, { display: isDisplayed ? 'flex' : 'none' }]}>
      <View style={[styles.banner, { borderColor: team?.color }]}>
        <DrawnText style={styles.words}>{`FOUL ${team?.abbrName ?? ''}`}</DrawnText>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', zIndex: 1002 },
  banner: {
    borderBottomWidth: 3,
    borderRadius: 4,
    backgroundColor: '#FFD84D',
    paddingHorizontal: 12,
    paddingVertical: 4,
  },
  words: { color: '#1A1A1A', fontFamily: FONTS.bold, fontSize: 13, letterSpacing: 1 },
});
