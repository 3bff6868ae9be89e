/*
 * Shows the outcome of a play as a small yellow banner, with or without a team's logo above it.
 * The fading follows the progress of usePlayMotion, while the rise and the logo run on two clocks
 * of their own. Those start when the banner is first displayed, not when it is mounted. With a
 * logo the group stands in the middle of the field and rises; without one the banner lies still at
 * the top.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import Animated, { useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { corePalette } from '#/config/theme/tokens/corePalette';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { DrawnText } from '../DrawnText';
import { type PlayAnimationProps, usePlayMotion } from '../animations/usePlayMotion';
import { FONTS } from '../model/looks';

interface FieldBannerAnimationProps extends PlayAnimationProps {
  /**
   * May be empty: then the title's box is left out and the description can stand alone.
   */
  title: string;
  /**
   * Kept to one line; absent or empty, it leaves no dark box behind.
   */
  description?: string;
  /** Of the team that it is about, if that matters. */
  teamLogo?: string;
}

const { coreYellowL4: YELLOW, coreGreyD4: DARK } = corePalette;
/** A banner with a logo rises from below its place to above it. */
const RISE = { from: 17, to: -10 };

/** What came of the play, in a word and a few more. */
export function FieldBannerAnimation({ title, description, teamLogo, ...motion }: FieldBannerAnimationProps) {
  const { isDisplayed, progress } = usePlayMotion(motion);
  // Both go from 0 to 1 and nothing sets them back, so a mounted banner rises once.
  const risen = useSharedValue(0);
  const logoShown = useSharedValue(0);
  // The banner is mounted while still hidden, so without this check it would rise unseen. The logo
  // starts 100 ms later than the rise and takes 500 ms, so it is fully there at 600 ms, when the
  // banner has been in its place for 200 ms.
  useEffect(() => {
    if (!isDisplayed) return;
    risen.set(withTiming(1, { duration: 400 }));
    logoShown.set(withDelay(100, withTiming(1, { duration: 500 })));
  }, [isDisplayed, risen, logoShown]);
  // Without a logo both ends are 0 and the same style moves nothing. With one the way is 27
  // upwards: halfway the banner is at 17 - 27 * 0.5 = 3.5.
  const { from, to } = teamLogo ? RISE : { from: 0, to: 0 };
  const coming = useAnimatedStyle(
    () => ({ opacity: progress.get(), transform: [{ translateY: from + (to - from) * risen.get() }] }),
    [progress, risen, from, to],
  );
  // The logo lies inside the fading layer, so its opacity is multiplied by that of the layer and
  // it can't be seen before the banner.
  const logoComing = useAnimatedStyle(() => ({ opacity: logoShown.get() }), [logoShown]);
  return (
    <Animated.View
      style={[
        styles.layer,
        teamLogo !== undefined && styles.inMiddle,
        { display: isDisplayed ? 'flex' : 'none' },
        coming,
      ]}
    >
      {teamLogo && (
        <Animated.View style={[styles.logo, logoComing]} testID="team-logo">
          <Image source={{ uri: teamLogo }} style={StyleSheet.absoluteFill} resizeMode="contain" testID="image" />
        </Animated.View>
      )}
      <View style={styles.banner}>
        {title !== '' && <DrawnText style={[styles.words, styles.title]}>{title}</DrawnText>}
        {description && (
          <DrawnText style={[styles.words, styles.description]} numberOfLines={1}>
            {description}
          </DrawnText>
        )}
      </View>
    </Animated.View>
  );
}

/**
 * The logo's negative margin pulls the banner up over its lowest 10 points, and the banner covers
 * them as it is drawn later.
 */
const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, alignItems: 'center' },
  inMiddle: { justifyContent: 'center' },
  logo: { width: 48, height: 48, marginBottom: -10 },
  banner: { flexDirection: 'row', borderRadius: 4, padding: 2, backgroundColor: YELLOW },
  words: {
    paddingVertical: 2.25,
    paddingHorizontal: 4,
    fontFamily: FONTS.condensed,
    fontSize: 10,
    lineHeight: 12.5,
    textTransform: 'uppercase',
    textAlign: 'center',
  },
  title: { minWidth: 28, color: DARK },
  description: { maxWidth: 180, borderRadius: 2, overflow: 'hidden', backgroundColor: DARK, color: YELLOW },
});
