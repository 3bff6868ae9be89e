/*
 * Draws the title, price and event name of a bet, for both the confirmation and the receipt. A
 * long event name is folded to two lines, with an arrow that opens it. Whether it is open is kept
 * here, so each place where the section is drawn starts folded.
 */
import { useState } from 'react';
import LocalisedString from '#/config/copy/LocalisedString';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { Space } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';

/** What a bet is called, what it is on, and its price. */
export interface BetInfo {
  title: string;
  /**
   * If it is missing or empty, the title stands alone and the arrow stays at the edge. The modal
   * leaves it out for a round robin.
   */
  price?: string;
  concatenatedEventName: string;
}

/** Two lines hold about so many characters. */
const LONGEST_FOLDED_NAME = 100;
/** The arrow stands below the price: the middle of a longer one lies further in. */
const LONGEST_SHORT_PRICE = 4;

interface BetInfoSectionProps {
  bet: BetInfo;
  paddingX?: Space;
  paddingBottom?: Space;
}

export function BetInfoSection({
  bet: { title, price, concatenatedEventName },
  paddingX = 'small',
  paddingBottom = 'small',
}: BetInfoSectionProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  // The arrow depends on the number of characters, not on the lines measured: a name of 100 gets
  // none, one of 101 does. Even when open, the name is cut after 8 lines. A price such as "+100"
  // has 4 characters and leaves the arrow at the edge, while "+1200" has 5 and moves it in.
  return (
    <Column
      paddingX={paddingX}
      paddingTop="small"
      paddingBottom={paddingBottom}
      gap="smallest"
      borderBottomWidth={1}
      borderBottomColor="internal"
    >
      <Row contentDistribution="space-between" gap="siblingSpace">
        <Text shrink color="copy" fontVariation="bold">
          {title}
        </Text>
        {price ? (
          <Text color="copy" fontVariation="bold">
            {price}
          </Text>
        ) : null}
      </Row>
      <Row alignChildren="end">
        <Text fill color="subCopy" fontSize="smallcopy" numberOfLines={isExpanded ? 8 : 2}>
          {concatenatedEventName}
        </Text>
        {concatenatedEventName.length > LONGEST_FOLDED_NAME && (
          <Touchable
            width={44}
            height={44}
            marginRight={price && price.length > LONGEST_SHORT_PRICE ? 'smaller' : 0}
            alignChildren="center"
            contentPosition="center"
            accessibilityRole="button"
            accessibilityLabel={LocalisedString(`betslip.fastbet.${isExpanded ? 'collapseFastBet' : 'expandFastBet'}`)}
            accessibilityState={{ expanded: isExpanded }}
            onInteraction={() => setIsExpanded(!isExpanded)}
          >
            <Icon name={isExpanded ? 'arrowUp' : 'arrowDown'} size={24} fill="link" />
          </Touchable>
        )}
      </Row>
    </Column>
  );
}
