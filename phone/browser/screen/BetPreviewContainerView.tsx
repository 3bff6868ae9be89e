/*
 * Draws a shared bet as a card: a heading with the combined odds, then one row for each leg. The
 * bet arrives as JSON text and the colours follow the theme mode. The card lies absolutely in its
 * wrapper, so its height comes from its content; each layout reports that height to the app, which
 * can then size the wrapper to fit.
 */
import { Image, type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import type { BetPreviewViewProps } from '#/betslip/sharing/sheet/BetPreview';
import type { BetPreview, BetTypeLabel } from '#/betslip/sharing/betPreview';

/**
 * The Record type makes the compiler ask for a title here whenever a bet type is added.
 */
const titles: Record<BetTypeLabel, string> = {
  straight: 'Straight bet',
  parlay: 'Parlay',
  sgp: 'Same Game Parlay',
  sgpPlus: 'Same Game Parlay+',
};

/** The picture of a shared bet. The card measures itself: the view around it is as high as the app makes it. */
export function BetPreviewContainerView({
  betPreviewData,
  themeMode,
  onBetPreviewSizeChange,
  style,
}: BetPreviewViewProps) {
  // Without data there is no card, so no height is reported either.
  if (!betPreviewData) return null;
  const { betType, combinedOdds, legs } = JSON.parse(betPreviewData) as BetPreview;
  const isDark = themeMode === 'DARK';
  const ink = { color: isDark ? '#E8EEF0' : '#212C2F' };
  const faint = { color: isDark ? '#AEBCC1' : '#56666C' };
  // The app gets the height alone, in the shape of a native event; the cast covers the fields that
  // are left out.
  const report = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    onBetPreviewSizeChange?.({ nativeEvent: { height } } as Parameters<typeof onBetPreviewSizeChange>[0]);
  };
  // A parlay of three legs is headed "3 leg Parlay" and shows a price in each row. A single leg
  // has the bare title, and the combined odds are its only price.
  return (
    <View style={style}>
      <View style={styles.card} onLayout={report}>
        <View style={[styles.frame, { backgroundColor: isDark ? '#1D292D' : '#F3F6F7' }]}>
          <View style={styles.row}>
            <Text style={[styles.strong, styles.fill, ink]}>
              {legs.length > 1 ? `${legs.length} leg ${titles[betType]}` : titles[betType]}
            </Text>
            <Text style={[styles.strong, ink]}>{combinedOdds}</Text>
          </View>
          {legs.map(
            ({ marketId, selectionId, selectionName, price, marketName, eventDescription, startTime, logoUrl }) => (
              <View key={`${marketId}-${selectionId}`} style={styles.row}>
                {logoUrl && <Image source={{ uri: logoUrl }} style={styles.logo} />}
                <View style={styles.fill}>
                  <Text style={[styles.name, ink]}>{selectionName}</Text>
                  <Text style={[styles.small, faint]}>{marketName}</Text>
                  <Text style={[styles.small, faint]}>{`${eventDescription} · ${startTime}`}</Text>
                </View>
                {legs.length > 1 && <Text style={[styles.name, ink]}>{price}</Text>}
              </View>
            ),
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * The card has no bottom edge set: pinned there, it would take the wrapper's height and report
 * that back.
 */
const styles = StyleSheet.create({
  card: { position: 'absolute', top: 0, left: 0, right: 0, padding: 16, paddingBottom: 0 },
  frame: { borderRadius: 12, padding: 16, gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  fill: { flex: 1 },
  logo: { width: 24, height: 24 },
  strong: { fontSize: 16, fontWeight: '700' },
  name: { fontSize: 14, fontWeight: '700' },
  small: { fontSize: 12, lineHeight: 17 },
});
