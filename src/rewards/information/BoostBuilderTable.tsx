/*
 * Draws a two-column table, legs against percentage, from the steps in the model. The steps become
 * pairs of text first, and the same pairs then serve as cells, as React keys and as the spoken
 * label of a row, which a screen reader takes as one element.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { boostBuilderSteps } from '../model/boostBuilderSteps';

/** By how much a boost builder raises the winnings of a bet with so many legs. */
export function BoostBuilderTable() {
  // The percent sign also keeps the keys within a row apart, as 10 legs and a boost of 10% would
  // otherwise clash. Rows are keyed by their legs, so a number of legs may occur only once.
  const steps = boostBuilderSteps.map(({ eligibleLegs, generosity }) => [String(eligibleLegs), `${generosity}%`]);
  const { legs, percentage } = QVLocalisedString('generosity.BOOST_BUILDER.rewardHelpModal.boostTable');
  // The column index doubles as the width of the left border: 0 for the first cell and 1 for the
  // second, which leaves a single line between them.
  return (
    <Column borderWidth={1} borderColor="default" borderRadius="default" overflow="hidden">
      <Row backgroundColor="cardHighlight">
        {[legs, percentage].map((heading) => (
          <Text
            key={heading}
            fill
            textAlign="center"
            paddingY="smaller"
            fontSize="subtitle"
            fontVariation="condensed"
            textTransform="uppercase"
          >
            {heading}
          </Text>
        ))}
      </Row>
      {steps.map(([count, boost]) => (
        <Row
          key={count}
          accessible
          accessibilityLabel={`${legs} ${count}, ${percentage} ${boost}`}
          borderTopWidth={1}
          borderColor="default"
        >
          {[count, boost].map((text, column) => (
            <Column
              key={text}
              fill
              paddingY="smaller"
              alignChildren="center"
              borderLeftWidth={column}
              borderColor="default"
            >
              <Text fontVariation="bold">{text}</Text>
            </Column>
          ))}
        </Row>
      ))}
    </Column>
  );
}
