import { Text } from '#/design-system/sportsbook/text/Text';
import { NoticeBar } from './NoticeBar';

/** Tells the customer that prices or lines have moved. */
export const OddsChangeInfoBar = ({ copy }: { copy: string }) => (
  <NoticeBar
    minHeight={44}
    alignChildren="center"
    paddingX="screenEdge"
    paddingY="smaller"
    backgroundColor="contentSubtle"
    accessibilityRole="alert"
  >
    <Text shrink textAlign="center">
      {copy}
    </Text>
  </NoticeBar>
);
