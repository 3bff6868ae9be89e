import { isNative } from '#/config/platform/platformChecks';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';

/** On a phone the clock beside the situation needs its room; on a web page the line takes what is free. */
function maxWidthIn(windowWidth: number): number | undefined {
  if (!isNative) return undefined;
  if (windowWidth >= 400) return 160;
  return windowWidth >= 360 ? 140 : 120;
}

/** What is at stake in a live event at this moment: "1st & 10 at KC 35". */
export function GameSituation({ situation }: { situation?: string }) {
  const { width } = useDisplayDimensions();
  if (!situation) return null;
  return (
    <Row alignChildren="center" maxWidth={maxWidthIn(width)} shrink>
      <Text shrink numberOfLines={1} ellipsizeMode="tail" color="subCopy" fontSize="tinycopy">
        {situation}
      </Text>
    </Row>
  );
}
