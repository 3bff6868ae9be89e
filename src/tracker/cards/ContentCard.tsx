/*
 * Draws a card of fixed height with a column of tab icons and the content of the selected tab. The
 * configuration says which tabs there are, the state holds the customer's choice, and the play on
 * screen is handed on to whichever content is selected. While the play is still awaited the card
 * stays blank, but only until a timer that starts with the card has run out.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { useConfigContext } from '../data/ConfigProvider';
import { THEME } from '../model/looks';
import { ContentCardTabType } from '../model/vocabulary';
import type { PlayOnScreen } from '../sequence/usePlayOnScreen';
import { BetTracking } from './BetTracking';
import { CurrentPlay } from './CurrentPlay';
import { HowToRead } from './HowToRead';
import { Players } from './Players';

/** Until then nothing is wrong with a game that hasn't been heard of, in ms. */
const PATIENCE = 8000;

/**
 * A tab type needs an entry here before the configuration may offer it, since icon, label and
 * content are looked up without a fallback.
 */
const tabs = {
  [ContentCardTabType.CurrentPlayTab]: { icon: 'betslip', label: 'Current play', Content: CurrentPlay },
  [ContentCardTabType.PlayersTab]: { icon: 'playerProps', label: 'Players', Content: Players },
  [ContentCardTabType.BetTrackingTab]: { icon: 'myBets', label: 'Your bets', Content: BetTracking },
  [ContentCardTabType.CustomTab]: { icon: 'information', label: 'How to read this', Content: HowToRead },
} as const;

/** The strip under field and court: the play in words, the players who made it, the customer's bets. */
export function ContentCard(onScreen: PlayOnScreen) {
  const { cardColor, cardTabs } = useConfigContext();
  const [chosen, setChosen] = useState<ContentCardTabType>();
  const [isLate, setIsLate] = useState(false);
  // The timer runs once per mount. Once it has fired, a play that is awaited later no longer
  // blanks the card.
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  // The customer's choice wins while it is on offer, then the default tab, then the first one. An
  // empty list gives undefined, and nothing is drawn.
  const selected = (
    cardTabs.find(({ type }) => type === chosen) ??
    cardTabs.find(({ isDefault }) => isDefault) ??
    cardTabs[0]
  )?.type;
  // It stays when the competition offers other tabs beside it.
  if (selected !== chosen) setChosen(selected);
  if (!selected) return null;
  const { Content } = tabs[selected];
  const card = [styles.card, { backgroundColor: cardColor }];
  // The empty view keeps the size and colour of the card, so the layout doesn't jump when the
  // content comes.
  if (onScreen.isAwaited && !isLate) return <View style={card} />;
  return (
    <View style={card}>
      {cardTabs.length > 1 && (
        <View style={styles.tabs} accessibilityRole="tablist" testID="IconsTabsId">
          {cardTabs.map(({ type }, index) => {
            const isSelected = type === selected;
            return (
              <Pressable
                key={type}
                style={[styles.tab, isSelected && { backgroundColor: THEME.colors.cardTabSelected }]}
                accessibilityRole="tab"
                accessibilityLabel={tabs[type].label}
                aria-selected={isSelected}
                onPress={() => setChosen(type)}
                testID={`${type}-${index}`}
              >
                <Icon name={tabs[type].icon} size={15} fill="copyDarkBackground" />
              </Pressable>
            );
          })}
        </View>
      )}
      <View style={styles.content}>
        <Content {...onScreen} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { height: 90, width: '100%', borderRadius: 5, overflow: 'hidden', flexDirection: 'row' },
  tabs: { width: 45, borderRightWidth: 1, borderColor: THEME.colors.cardTabsBorderColor },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  content: { flex: 1 },
});
