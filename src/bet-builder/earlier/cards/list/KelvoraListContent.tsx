import { KeyboardAvoidingList } from '#/design-system/sportsbook/lists/KeyboardAvoidingList';
import { type CardOrGroup, isCardGroup } from '../../experience/sortedCards';
import { CardGroup } from './CardGroup';
import { AVAILABLE_CARDS } from './cardRegistry';

function kelvoraRenderer(item: CardOrGroup) {
  if (isCardGroup(item)) return <CardGroup cardGroup={item} />;
  const Card = AVAILABLE_CARDS[item.type];
  return Card ? <Card card={item} /> : null;
}

/** A game's cards, one below the other. */
export const KelvoraListContent = ({ cardsAndCardGroups }: { cardsAndCardGroups: readonly CardOrGroup[] }) => (
  <KeyboardAvoidingList
    items={cardsAndCardGroups}
    keyExtractor={({ id }) => id}
    keyboardDismissMode="on-drag"
    itemRenderer={kelvoraRenderer}
  />
);
