import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';

const SIZE = 22;

/** How many selections there are. */
export const BetCountDot = ({ count }: { count: number }) => (
  <Column
    minWidth={SIZE}
    height={SIZE}
    borderRadius={SIZE / 2}
    paddingX={count > 9 ? 'smaller' : 0}
    alignChildren="center"
    contentPosition="center"
    backgroundColor="primary"
  >
    <Text color="copyDarkBackground" fontVariation="bold" lineHeight={SIZE} testID="bet-count-dot-value">
      {count}
    </Text>
  </Column>
);
