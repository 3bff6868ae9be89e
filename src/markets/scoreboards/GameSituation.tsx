import { isNative } from '#/config/platform/platformChecks';
import { THEMES } from '#/config/theme/tokens/themes';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { TextStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { LiveStatsSeparator } from '#/markets/scoreboards/LiveStatsSeparator';

interface GameSituationProps {
  /** "1st & 10 at KC 35" */
  situation?: string;
  isCompact?: boolean;
  hideSeparator?: boolean;
}

const compactStyle: TextStyleProps = { color: 'subCopy', fontSize: 'tinycopy', fontVariation: 'default' };
const fullStyle: TextStyleProps = {
  color: 'copy',
  fontSize: 'smallcopy',
  fontVariation: 'condensed',
  marginLeft: 'smaller',
  textTransform: THEMES.quorvel.textCase.labelMedium,
};

/** On a phone the clock beside the situation needs its room; on a web page the line takes what is free. */
function maxWidthIn(windowWidth: number): number | undefined {
  if (!isNative) return undefined;
  if (windowWidth >= 400) return 160;
  return windowWidth >= 360 ? 140 : 120;
}

/** What is at stake in a live event at this moment. */
export function GameSituation({ situation, isCompact = false, hideSeparator = false }: GameSituationProps) {
  const { width } = useDisplayDimensions();
  if (!situation) return null;
  return (
    <>
      {!isCompact && !hideSeparator && <LiveStatsSeparator marginRight="smallest" />}
      <Row alignChildren="center" maxWidth={maxWidthIn(width)} shrink>
        <Column shrink {...(!isCompact && { alignChildren: 'end' })}>
          <Text
            numberOfLines={1}
            ellipsizeMode="tail"
            hyphens="auto"
            wordBreak="break-word"
            {...(isCompact ? compactStyle : fullStyle)}
          >
            {situation}
          </Text>
        </Column>
      </Row>
    </>
  );
}
