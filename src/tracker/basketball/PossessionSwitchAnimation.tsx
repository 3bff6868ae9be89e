/*
 * Opens a banner with the logo and short name of the team that now has the ball. The progress from
 * usePlayMotion widens it, while isDisplayed switches the whole layer. The side of the court
 * mirrors the banner: coloured border, order of logo and words, rounded corners and text alignment
 * all change together.
 */
import { Image, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { corePalette } from '#/config/theme/tokens/corePalette';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { DrawnText } from '../DrawnText';
import { type PlayAnimationProps, usePlayMotion } from '../animations/usePlayMotion';
import type { TeamDetails } from '../data/GameDataProvider';
import { FONTS } from '../model/looks';
import { CourtSide } from '../model/vocabulary';

/**
 * The wide banner just holds its content at the left or right: border 4, padding 8, logo 24, gap 4
 * and words 60 make 100. A change to one of these sizes in the styles needs a matching change
 * here.
 */
const NARROW = 60;
const WIDE = 100;

interface PossessionSwitchAnimationProps extends PlayAnimationProps {
  team: TeamDetails | undefined;
  /** On which half the team stands: the banner opens from there. */
  courtSide: CourtSide;
}

/** Tells who has the ball now. */
export function PossessionSwitchAnimation({ team, courtSide, ...motion }: PossessionSwitchAnimationProps) {
  const { isDisplayed, progress } = usePlayMotion(motion);
  // Halfway through, the banner is 60 + 40 * 0.5 = 80 wide. The words keep a minimum width of 60
  // and the banner hides its overflow, so they are uncovered rather than squeezed.
  const opening = useAnimatedStyle(() => ({ width: NARROW + (WIDE - NARROW) * progress.get() }), [progress]);
  const isLeft = courtSide === CourtSide.Left;
  // Without a team the logo and the name are missing, but POSSESSION is still shown.
  return (
    <View style={[styles.layer, { display: isDisplayed ? 'flex' : 'none' }]} testID="possession-container">
      <Animated.View
        style={[styles.banner, isLeft ? styles.fromLeft : styles.fromRight, { borderColor: team?.color }, opening]}
      >
        {team?.logo && (
          <Image source={{ uri: team.logo }} style={styles.logo} resizeMode="contain" testID="team-logo" />
        )}
        <View style={{ minWidth: NARROW, alignItems: isLeft ? 'flex-start' : 'flex-end' }}>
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
/**
 * The layer ends at half the height of its parent, so the banner stands directly above the middle.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, bottom: '50%', alignItems: 'center', zIndex: 1002 },
  banner: {
    alignItems: 'center',
    gap: 4,
    padding: 4,
    overflow: 'hidden',
    backgroundColor: corePalette.coreBlackTint060,
    boxShadow: '0 2px 4px rgba(0, 0, 0, 0.3)',
  },
  fromLeft: { flexDirection: 'row', borderLeftWidth: 4, borderTopRightRadius: 4, borderBottomRightRadius: 4 },
  fromRight: { flexDirection: 'row-reverse', borderRightWidth: 4, borderTopLeftRadius: 4, borderBottomLeftRadius: 4 },
  logo: { width: 24, height: 24 },
  team: { color: white, fontFamily: FONTS.bold, fontSize: 12, lineHeight: 15 },
  words: { color: white, fontFamily: FONTS.condensed, fontSize: 10, lineHeight: 13, letterSpacing: 1 },
});
