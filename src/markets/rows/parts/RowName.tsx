import type { TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';

/** Three lines fit beside a price. They are as high as the letters: without the padding the last one's tails are cut. */
export const RowName = ({ name, color }: { name: string; color: TextColor }) => (
  <Text textAlign="left" lineHeight="subtitle" numberOfLines={3} wordBreak="break-word" color={color} paddingBottom={2}>
    {name}
  </Text>
);
