/*
 * Centres a bold title above a plain description, as the shared look for notices and other short
 * texts.
 */
import { StyleSheet, View } from 'react-native';
import { DrawnText } from '../DrawnText';
import { FONTS, THEME } from '../model/looks';

/** Two lines where there is nothing to show. */
export const EmptySlide = ({ title, description }: { title: string; description: string }) => (
  <View style={styles.slide}>
    <DrawnText style={[styles.line, { fontFamily: FONTS.bold }]} numberOfLines={3}>
      {title}
    </DrawnText>
    <DrawnText style={styles.line}>{description}</DrawnText>
  </View>
);

/**
 * Both lines share one style; the title's bold font comes later in its style array and so replaces
 * the regular one.
 */
const styles = StyleSheet.create({
  slide: { flex: 1, justifyContent: 'center', paddingHorizontal: 28 },
  line: {
    color: THEME.colors.whiteContent,
    fontFamily: FONTS.regular,
    fontSize: 14,
    lineHeight: 17.5,
    textAlign: 'center',
  },
});
