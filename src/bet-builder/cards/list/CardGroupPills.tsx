import { useEffect, useRef, useState } from 'react';
import { type ScrollView as NativeScrollView, StyleSheet } from 'react-native';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { roomForText } from '#/config/theme/textScale';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { BuilderCard } from '#/services/betBuilder/experienceDocuments';
import { hapticFeedback } from '#/shell/device/haptics';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { logFilterAppliedThunk } from '../../analytics/cardEvents';
import { obpActions } from '../../model/obpSlice';

interface CardGroupPillsProps {
  groupId: string;
  cards: readonly BuilderCard[];
  selectedCardId: string;
  eventId: string;
}

/** Chooses which card of a group shows. The chosen pill moves to the left edge of the screen. */
export function CardGroupPills({ groupId, cards, selectedCardId, eventId }: CardGroupPillsProps) {
  const dispatch = useStoreDispatch();
  const { spacing } = useStyleTheme();
  const bar = useRef<NativeScrollView>(null);
  const [places, setPlaces] = useState<Readonly<Record<string, number>>>({});
  const place = places[selectedCardId];
  useEffect(() => {
    if (place !== undefined) bar.current?.scrollTo({ x: place - spacing.screenEdge });
  }, [place, spacing.screenEdge]);

  function select({ id, type, title }: BuilderCard) {
    dispatch(obpActions.setSelectedCardGroupPillV2({ eventId, groupId, pillId: id }));
    const filter = { filterName: 'market', filterType: 'pills', filterValue: title, cardType: type } as const;
    dispatch(logFilterAppliedThunk(filter));
    hapticFeedback('impactLight');
  }
  return (
    <ScrollView
      ref={bar}
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="tablist"
      style={styles.bar}
      contentContainerStyle={styles.pills}
    >
      <Row gap="siblingSpace" paddingX="screenEdge" paddingBottom="base">
        {cards.map((card, index) => {
          const isSelected = card.id === selectedCardId;
          const { title = '' } = card;
          return (
            <Touchable
              key={card.id}
              minHeight={roomForText(44)}
              paddingX="base"
              contentPosition="center"
              borderWidth={1}
              borderRadius={22}
              borderColor={isSelected ? 'primary' : 'selections'}
              backgroundColor={isSelected ? 'primary' : 'content'}
              onInteraction={() => select(card)}
              testID={`pill-${index}-${card.id}`}
              onLayout={({ nativeEvent: { layout } }) => setPlaces((known) => ({ ...known, [card.id]: layout.x }))}
              accessibilityRole="tab"
              accessibilityState={{ selected: isSelected }}
              accessibilityLabel={QVLocalisedString('obp.accessibility.pill', {
                title,
                index: index + 1,
                total: cards.length,
              })}
            >
              <Text color={isSelected ? 'copyDarkBackground' : 'copy'}>{title}</Text>
            </Touchable>
          );
        })}
      </Row>
    </ScrollView>
  );
}

// As wide as the screen: centred as a whole, a long row would begin out of reach. Few pills stand in the middle.
const styles = StyleSheet.create({ bar: { width: '100%' }, pills: { flexGrow: 1, justifyContent: 'center' } });
