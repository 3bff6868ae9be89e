import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { useConfigContext } from '../data/ConfigProvider';
import { THEME } from '../model/looks';
import type { DatavizPlay, DatavizResponse } from '../model/response';
import { ContentCardTabType } from '../model/vocabulary';
import { CurrentPlay } from './CurrentPlay';
import { Players } from './Players';

/** What is on screen, in words. */
export interface CardContent {
  /** The play that the field shows. */
  play?: DatavizPlay;
  /** In a break its own words take the place of the play's. */
  stateDescription?: string;
  response?: DatavizResponse;
}

const tabs = {
  [ContentCardTabType.CurrentPlayTab]: { icon: 'betslip', label: 'Current play' },
  [ContentCardTabType.PlayersTab]: { icon: 'playerProps', label: 'Players' },
} as const;

/** The strip under field and court: the play in words, or the players who made it. */
export function ContentCard(content: CardContent) {
  const { cardColor, cardTabs } = useConfigContext();
  const [chosen, setChosen] = useState<ContentCardTabType>();
  const selected = (
    cardTabs.find(({ type }) => type === chosen) ??
    cardTabs.find(({ isDefault }) => isDefault) ??
    cardTabs[0]
  )?.type;
  if (!selected) return null;
  const card = [styles.card, { backgroundColor: cardColor }];
  // Nothing is wrong before the first answer.
  if (!content.response) return <View style={card} />;
  return (
    <View style={card}>
      {cardTabs.length > 1 && (
        <View style={styles.tabs} accessibilityRole="tablist">
          {cardTabs.map(({ type }) => {
            const isSelected = type === selected;
            return (
              <Pressable
                key={type}
                style={[styles.tab, isSelected && { backgroundColor: THEME.colors.cardTabSelected }]}
                accessibilityRole="tab"
                accessibilityLabel={tabs[type].label}
                accessibilityState={{ selected: isSelected }}
                onPress={() => setChosen(type)}
              >
                <Icon name={tabs[type].icon} size={16} fill="copyDarkBackground" />
              </Pressable>
            );
          })}
        </View>
      )}
      <View style={styles.content}>
        {selected === ContentCardTabType.PlayersTab ? <Players {...content} /> : <CurrentPlay {...content} />}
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
