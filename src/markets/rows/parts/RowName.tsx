import { fittingNameSize } from '#/content-components/marketDetails/fittingNameSize';
import type { TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';

const LINES = 3;

interface RowNameProps {
  name: string;
  color: TextColor;
  /** How wide it may be, in points. */
  room: number;
}

/** Three lines fit beside a price. They are as high as the letters: without the padding the last one's tails are cut. */
export const RowName = ({ name, color, room }: RowNameProps) => (
  <Text
    textAlign="left"
    fontSize={fittingNameSize([name], room, LINES)}
    lineHeight="subtitle"
    numberOfLines={LINES}
    wordBreak="break-word"
    color={color}
    paddingBottom={2}
  >
    {name}
  </Text>
);
