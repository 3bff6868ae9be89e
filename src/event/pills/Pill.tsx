/*
 * Draws a single tab and keeps no state of its own. The touch area is at least 44 high, while the
 * coloured shape is the smaller row inside it. Selection shows in the background, the font weight
 * and the accessibility state, so the three have to change together.
 */
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Counter } from '#/design-system/sportsbook/buttons/Counter';
import { tabCounter } from '#/design-system/sportsbook/buttons/tabCounter';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';

interface PillProps {
  /**
   * Serves the test id only, as in `pill-odds`. `onPress` gets no argument, so the caller has to
   * bind the id itself.
   */
  id: string;
  title: string;
  isSelected: boolean;
  nNotifications?: number;
  onPress(): void;
}

/** One of the ways to look at a game. */
export const Pill = ({ id, title, isSelected, nNotifications, onPress }: PillProps) => (
  <Touchable
    effect="opacity"
    shrink
    minHeight={44}
    contentPosition="center"
    paddingX="smaller"
    accessibilityRole="tab"
    accessibilityLabel={title}
    accessibilityState={{ selected: isSelected }}
    testID={`pill-${id}`}
    onInteraction={onPress}
  >
    <Row
      alignChildren="center"
      paddingX="base"
      paddingY={6}
      borderRadius={100}
      backgroundColor={isSelected ? 'pillsSelectedEventPage' : undefined}
    >
      <Text shrink color="copyDarkBackground" fontVariation={isSelected ? '700' : '400'} numberOfLines={1}>
        {title}
      </Text>
      <Counter counter={tabCounter(nNotifications)} />
    </Row>
  </Touchable>
);
