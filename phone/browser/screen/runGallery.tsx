/*
 * Shows the design system's components in place of the app. The kit files are gathered as this
 * module loads, and runGallery then registers and starts one component that wraps the gallery in
 * the providers it needs. Within it a row of tabs picks the kit, whose sections are drawn below.
 */
import '../../../src/config/theme/fonts/fontFallbacks.css';
import '#/config/copy/QVLocalisedString';
import { useState } from 'react';
import {
  Appearance,
  AppRegistry,
  Pressable,
  ScrollView,
  StatusBar,
  StyleSheet,
  Text,
  useColorScheme,
  View,
} from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { GalleryDependencies } from '../gallery/GalleryDependencies.tsx';
import { GalleryThemes } from '../gallery/GalleryThemes.tsx';
import type { GalleryKit } from '../gallery/galleryTypes.ts';

/**
 * Any file that matches the pattern becomes a tab without being listed here, and its default
 * export must be the kit. Being eager, the import has all kits loaded before the first drawing.
 */
const modules = import.meta.glob<GalleryKit>('../gallery/*.kit.tsx', { eager: true, import: 'default' });
const kits = Object.values(modules);

/** Every component of the design system, one kit at a time. */
function Gallery() {
  const [chosen, setChosen] = useState(0);
  const ink = { color: useColorScheme() === 'dark' ? '#f2f4f7' : '#14181f' };
  // The tabs only set indexes that exist, so this is undefined only when there are no kits at all.
  const kit = kits[chosen];
  if (!kit) return <Text style={[styles.heading, ink]}>The gallery has no components yet.</Text>;
  return (
    <SafeAreaView style={styles.page}>
      <ScrollView horizontal style={styles.tabs}>
        {kits.map(({ title }, index) => (
          <Pressable key={title} role="tab" aria-selected={index === chosen} onPress={() => setChosen(index)}>
            <Text style={[styles.tab, ink, index === chosen && styles.chosen]}>{title}</Text>
          </Pressable>
        ))}
      </ScrollView>
      <ScrollView>
        {Object.entries(kit.sections).map(([title, Section]) => (
          <View key={title} style={styles.section}>
            <Text style={[styles.heading, ink]}>{title}</Text>
            <Section />
          </View>
        ))}
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * Gallery draws a SafeAreaView, so the provider of the insets has to stand around it.
 */
const ThemedGallery = () => (
  <GalleryDependencies>
    <GalleryThemes>
      <SafeAreaProvider>
        <Gallery />
      </SafeAreaProvider>
    </GalleryThemes>
  </GalleryDependencies>
);

export function runGallery() {
  // This is decided once, at the start: a later change of the colour scheme leaves the status bar
  // as it is.
  if (Appearance.getColorScheme() !== 'dark') StatusBar.pushStackEntry({ barStyle: 'dark-content' });
  AppRegistry.registerComponent('Gallery', () => ThemedGallery);
  AppRegistry.runApplication('Gallery', { rootTag: document.getElementById('root') });
}

/**
 * The tabs neither grow nor shrink, which leaves the rest of the height to the sections.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  tabs: { flexGrow: 0, flexShrink: 0 },
  tab: { padding: 16, fontSize: 15 },
  chosen: { fontWeight: '700', textDecorationLine: 'underline' },
  section: { padding: 16, gap: 12 },
  heading: { fontSize: 13, fontWeight: '600', opacity: 0.7 },
});
