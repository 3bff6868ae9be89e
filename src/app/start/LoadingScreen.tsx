import { useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { scaleText } from '#/config/theme/textScale';
import { THEMES } from '#/config/theme/tokens/themes';

/** Whatever the start waits for: nobody looks at a bare spinner for longer. */
const LONGEST_SILENCE_IN_MS = 20_000;

interface LoadingScreenProps {
  /** A question that the start depends on has got no answer. It is asked again by itself. */
  isUnanswered: boolean;
  onTryAgain(): void;
}

/** All that there is before the region is known. It stands outside the app, and so does without its theme and kits. */
export function LoadingScreen({ isUnanswered, onTryAgain }: LoadingScreenProps) {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), LONGEST_SILENCE_IN_MS);
    return () => clearTimeout(timer);
  }, []);

  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics}>
      <SafeAreaView style={styles.screen}>
        <ActivityIndicator size="large" color={coreWhite} accessibilityLabel="Loading" />
        {(isUnanswered || isLate) && (
          <>
            <Text allowFontScaling={false} style={styles.title} accessibilityRole="header">
              {QVLocalisedString('app.unansweredStart.title')}
            </Text>
            <Text allowFontScaling={false} style={styles.description} accessibilityLiveRegion="polite">
              {QVLocalisedString('app.unansweredStart.description')}
            </Text>
            <Pressable style={styles.button} accessibilityRole="button" onPress={onTryAgain}>
              <Text allowFontScaling={false} style={styles.buttonText}>
                {QVLocalisedString('emptyState.networkError.tryAgain')}
              </Text>
            </Pressable>
          </>
        )}
      </SafeAreaView>
    </SafeAreaProvider>
  );
}

const { coreBlueD2, coreWhite } = THEMES.quorvel.colors;

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24, backgroundColor: coreBlueD2 },
  title: scaleText({ marginTop: 32, color: coreWhite, fontSize: 20, fontWeight: '700', textAlign: 'center' }),
  description: scaleText({ marginTop: 8, color: coreWhite, fontSize: 16, textAlign: 'center' }),
  button: {
    minHeight: 48,
    marginTop: 24,
    paddingHorizontal: 24,
    paddingVertical: 12,
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: coreWhite,
  },
  buttonText: scaleText({ color: coreBlueD2, fontSize: 16, fontWeight: '700' }),
});
