import { useState } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { ToggleMoreButton } from '#/markets/rows/parts/ToggleMoreButton';
import { cutBlurb, needsCutting } from './cutBlurb';

const TOGGLE_HEIGHT = 18;

/** What a market is about: at first a line of it. */
export function MarketBlurbs({ marketBlurbs }: { marketBlurbs: readonly string[] }) {
  const [isExpanded, setIsExpanded] = useState(false);
  const hasToggle = needsCutting(marketBlurbs);
  const more =
    marketBlurbs.length > 1 ? 'quickbets.modal.expandMultipleMarketBlurbs' : 'quickbets.modal.expandSingleMarketBlurb';
  return (
    <Column gap="smallest">
      {(isExpanded ? marketBlurbs : [cutBlurb(marketBlurbs)]).map((blurb, index) => (
        <Text key={index} color="contentSubtle" lineHeight="default">
          {blurb}
        </Text>
      ))}
      {hasToggle && (
        <ToggleMoreButton
          label={QVLocalisedString(isExpanded ? 'quickbets.modal.collapseMarketBlurbs' : more)}
          height={TOGGLE_HEIGHT}
          isCentered={false}
          onPress={() => setIsExpanded(!isExpanded)}
        />
      )}
    </Column>
  );
}
