import { StyleSheet, Text, View } from 'react-native';
import { FONTS, THEME } from '../model/looks';

/** Two lines where there is nothing to show. */
export const EmptySlide = ({ title, description }: { title: string; description: string }) => (
  <View style={styles.slide}>
    <Text style={[styles.line, { fontFamily: FONTS.bold }]}>{title}</Text>
    <Text style={styles.line}>{description}</Text>
  </View>
);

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
