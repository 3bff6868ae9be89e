import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { roomForText } from '#/config/theme/textScale';
import {
  fittingNameSize,
  fittingSizeBesidePrices,
  linesBesidePrices,
} from '#/content-components/marketDetails/fittingNameSize';
import { NARROW_WINDOW } from '#/content-components/players/TeamPlayerLogo';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { SideScore } from '#/content-components/scoreboards/SideScore';
import { createGetScoreLength } from '#/live/model/scoreSelectors';
import { useOwnSelector } from '#/store/useOwnSelector';

const LOGO_SIZE = 20;
const NAME_SIZE = 12;
/** Of a line, in percent, where three prices take the rest. */
export const NAME_PART = 40;
/** Around and within that part. */
const GAPS = 20;
/** Around a score, and before it. */
const SCORE_FRAME = 18;
const DIGIT_WIDTH = 7;
/** Names don't change their size with the tenth point. */
const LEAST_DIGITS = 2;

interface SideNameProps {
  name: string;
  logo?: string;
  note?: string;
  ranking?: number | string;
  /** The event whose score stands beside the name. */
  scoredEventId?: number;
  /** All that stand beside three prices in this market: they get the same type. */
  fittedNames?: readonly string[];
}

/** One side of an event, with its score while it is live. */
export function SideName({ name, logo, note, ranking, scoredEventId, fittedNames }: SideNameProps) {
  const { width } = useDisplayDimensions();
  const { spacing } = useStyleTheme();
  const hasScore = scoredEventId !== undefined;
  const digits = Math.max(useOwnSelector(createGetScoreLength, { eventId: scoredEventId ?? '' }), LEAST_DIGITS);
  // On a narrow phone name and score need the room, and large texts more of it.
  const shownLogo = width <= roomForText(NARROW_WINDOW) && hasScore ? undefined : logo;
  const part = ((width - 2 * spacing.screenEdge) * NAME_PART) / 100;
  const room =
    part - GAPS - (hasScore ? SCORE_FRAME + roomForText(digits * DIGIT_WIDTH) : 0) - (shownLogo ? LOGO_SIZE : 0);
  const texts = fittedNames?.map((text) => (ranking ? `${ranking} ${text}` : text));
  const fittingSize =
    texts && (note ? fittingNameSize(texts, room, 1, NAME_SIZE) : fittingSizeBesidePrices(texts, room, NAME_SIZE));
  return (
    <Row alignChildren="center" gap="smaller" shrink>
      {shownLogo ? (
        <Image src={shownLogo} resizeMode="contain" style={{ width: LOGO_SIZE, height: LOGO_SIZE }} />
      ) : null}
      <Column shrink>
        <Text numberOfLines={note ? 1 : linesBesidePrices(fittingSize)} fontSize={fittingSize ?? 'smallcopy'}>
          {ranking ? (
            <Text aria-hidden fontSize="tinycopy" color="subCopy">
              {`${ranking} `}
            </Text>
          ) : null}
          {name}
        </Text>
        {note ? (
          <Text numberOfLines={1} fontSize="tinycopy" color="subCopy">
            {note}
          </Text>
        ) : null}
      </Column>
      {hasScore && (
        <Row marginLeft="auto">
          <SideScore eventId={scoredEventId} name={name} />
        </Row>
      )}
    </Row>
  );
}
