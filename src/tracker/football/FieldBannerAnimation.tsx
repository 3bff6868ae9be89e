import { Image, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { corePalette } from '#/config/theme/tokens/corePalette';
import { useAnimatedStyle } from '#/design-system/shared/motion/useAnimatedStyle';
import { DrawnText } from '../DrawnText';
import { type PlayAnimationProps, usePlayMotion } from '../animations/usePlayMotion';
import { FONTS } from '../model/looks';

interface FieldBannerAnimationProps extends PlayAnimationProps {
  title: string;
  description?: string;
  /** Of the team that it is about, if that matters. */
  teamLogo?: string;
}

const { coreYellowL4: YELLOW, coreGreyD4: DARK } = corePalette;
/** How far a banner with a logo rises. */
const RISE = 17;

/** What came of the play, in a word and a few more. */
export function FieldBannerAnimation({ title, description, teamLogo, ...motion }: FieldBannerAnimationProps) {
  const { isDisplayed, progress } = usePlayMotion(motion);
  const rise = teamLogo ? RISE : 0;
  const coming = useAnimatedStyle(
    () => ({ opacity: progress.get(), transform: [{ translateY: (1 - progress.get()) * rise }] }),
    [progress, rise],
  );
  return (
    <Animated.View
      style={[
        styles.layer,
        teamLogo !== undefined && styles.inMiddle,
        { display: isDisplayed ? 'flex' : 'none' },
        coming,
      ]}
    >
      {teamLogo && <Image source={{ uri: teamLogo }} style={styles.logo} resizeMode="contain" testID="team-logo" />}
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
