import { Text } from '#/design-system/sportsbook/text/Text';
import { NoticeBar } from './NoticeBar';

/** Money that the button below doesn't tell of. */
export const MoneyNotice = ({ text }: { text: string | undefined }) =>
  text ? (
    <NoticeBar paddingX="screenEdge" paddingY="smallest">
      <Text shrink fontSize="smallcopy" textAlign="center">
        {text}
      </Text>
    </NoticeBar>
  ) : null;
