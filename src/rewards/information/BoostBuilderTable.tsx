import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

const steps = [
  ['2', '5%'],
  ['3', '15%'],
  ['4', '20%'],
  ['5', '25%'],
  ['6', '30%'],
  ['7', '40%'],
  ['8', '55%'],
  ['9', '70%'],
  ['10', '85%'],
  ['11', '105%'],
] as const;

/** By how much a boost builder raises the winnings of a bet with so many legs. */
export function BoostBuilderTable() {
  const { legs, percentage } = QVLocalisedString('generosity.BOOST_BUILDER.rewardHelpModal.boostTable');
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
