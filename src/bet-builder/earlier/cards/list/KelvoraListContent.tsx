/*
 * Feeds the sorted cards and groups to CardList, with a renderer that picks the view for an item.
 */
import { CardList } from '../../../cards/list/CardList';
import { type CardOrGroup, isCardGroup } from '../../experience/sortedCards';
import { CardGroup } from './CardGroup';
import { AVAILABLE_CARDS } from './cardRegistry';

function kelvoraRenderer(item: CardOrGroup) {
  // Groups are handled first; what remains is a card whose type can be looked up.
  if (isCardGroup(item)) return <CardGroup cardGroup={item} />;
  const Card = AVAILABLE_CARDS[item.type];
  // A type without a view is skipped silently.
  return Card ? <Card card={item} /> : null;
}

export const KelvoraListContent = ({ cardsAndCardGroups }: { cardsAndCardGroups: readonly CardOrGroup[] }) => (
  <CardList items={cardsAndCardGroups} itemRenderer={kelvoraRenderer} />
);
