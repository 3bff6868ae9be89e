import { Text } from '#/design-system/sportsbook/text/Text';
import type { GameTile } from '#/services/promotions/promotionDocuments';

const inCapitals = (text = '') => text.toLocaleUpperCase('en-US');

export const GameTitle = ({ titleTop, titleBottom }: Pick<GameTile, 'titleTop' | 'titleBottom'>) => (
  <>
    <Text color="copyDarkBackground" fontSize="subtitle" fontVariation="bold" numberOfLines={2}>
      {inCapitals(titleTop)}
    </Text>
    <Text color="copyDarkBackground" fontSize="title" fontVariation="bold" lineHeight={20} numberOfLines={2}>
      {inCapitals(titleBottom)}
    </Text>
  </>
);
