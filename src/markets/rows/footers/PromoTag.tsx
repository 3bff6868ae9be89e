import { useState } from 'react';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import type { Space } from '#/design-system/sportsbook/styles/styleProps';
import { createSelectFilteredPromosFromCodes } from '#/rewards/model/promotionSelectors';
import { useStateSelector } from '#/store/useStateSelector';

/** A promotion of the customer's applies to these markets. Nothing for codes that nobody knows. */
export function PromoTag({ codes, marginRight }: { codes: readonly string[]; marginRight?: Space }) {
  const [selectPromotions] = useState(createSelectFilteredPromosFromCodes);
  const promotions = Object.values(useStateSelector((state) => selectPromotions(state, codes)));
  const [promotion] = promotions;
  if (!promotion) return null;
  return (
    <Box marginRight={marginRight}>
      <Icon name="promos" size={17} title={promotion.title} />
    </Box>
  );
}
