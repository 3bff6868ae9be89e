import { Image, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { DrawnText } from '../DrawnText';
import { type PlayAnimationProps, usePlayMotion } from '../animations/usePlayMotion';
import type { TeamDetails } from '../data/GameDataProvider';
import { FONTS } from '../model/looks';
import { CourtSide } from '../model/vocabulary';

const NARROW = 60;
const WIDE = 130;

interface PossessionSwitchAnimationProps extends PlayAnimationProps {
  team: TeamDetails | undefined;
  /** On which half the team stands: the banner opens from there. */
  courtSide: CourtSide;
}

/** Tells who has the ball now. */
export function PossessionSwitchAnimation({ team, courtSide, ...motion }: PossessionSwitchAnimationProps) {
  const { isDisplayed, progress } = usePlayMotion(motion);
  const opening = useAnimatedStyle(() => ({ width: NARROW + (WIDE - NARROW) * progress.get() }), [progress]);
  const isLeft = courtSide === CourtSide.Left;
  const border = { borderColor: team?.color, [isLeft ? 'borderLeftWidth' : 'borderRightWidth']: 4 };
  return (
    <View style={[styles.layer, { display: isDisplayed ? 'flex' : 'none' }]} testID="possession-container">
      <Animated.View style={[styles.banner, { flexDirection: isLeft ? 'row' : 'row-reverse' }, border, opening]}>
        {team?.logo && (
          <Image source={{ uri: team.logo }} style={styles.logo} resizeMode="contain" testID="team-logo" />
        )}
        <View style={{ alignItems: isLeft ? 'flex-start' : 'flex-end' }}>
          <DrawnText style={styles.team}>{team?.abbrName}</DrawnText>
          <DrawnText style={styles.words} numberOfLines={1}>
            POSSESSION
          </DrawnText>
        </View>
      </Animated.View>
    </View>
  );
}

const white = '#FFFFFF';
const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, alignItems: 'center', justifyContent: 'center', zIndex: 1002 },
  banner: {
    alignItems: 'center',
    gap: 6,
    padding: 4,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: 'rgba(0, 0, 0, 0.75)',
  },
  logo: { width: 24, height: 24 },
  team: { color: white, fontFamily: FONTS.bold, fontSize: 12, lineHeight: 15 },
  words: { color: white, fontFamily: FONTS.condensed, fontSize: 10, lineHeight: 13, letterSpacing: 1 },
});
