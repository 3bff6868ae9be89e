import { formatAbsoluteTime } from '#/config/dates/dateFormats';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import type { TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { useSilentSince } from './useSilentSince';

interface ScoreAgeProps {
  /** Of the query that brings the score. */
  queryKey: string;
  inPlay: boolean;
  color?: TextColor;
}

/** Says of an old score that it is old: a live game's would be taken for the present one. */
export function ScoreAge({ queryKey, inPlay, color }: ScoreAgeProps) {
  const silentSince = useSilentSince(queryKey, inPlay);
  const region = useStateSelector(getSportsbookRegion);
  if (silentSince === undefined) return null;
  const time = formatAbsoluteTime(new Date(silentSince).toISOString(), region);
  return (
    <Text
      marginTop="small"
      marginBottom="smaller"
      fontSize="smallcopy"
      color={color}
      textAlign="center"
      accessibilityRole="alert"
    >
      {QVLocalisedString('scoreboard.lastUpdated', { time })}
    </Text>
  );
}
