import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useIsNarrow } from '#/design-system/sportsbook/display/useIsNarrow';

const mirrored = { transform: [{ scaleX: -1 }] };

interface TeamBadgeProps {
  logo: string | undefined;
  abbrName: string | undefined;
  isFlipped?: boolean;
  /** Fouls or bonus; an empty one keeps its room. */
  caption?: string;
  testID?: string;
}

/** A team without an abbreviation is named in full, which leaves no room for its badge. */
export function TeamBadge({ logo, abbrName, isFlipped = false, caption, testID }: TeamBadgeProps) {
  const size = useIsNarrow() ? 32 : 40;
  if (!logo || !abbrName) return null;
  return (
    <Column alignChildren="center" gap="smaller" minWidth={caption === undefined ? undefined : 48}>
      <Image
        src={logo}
        resizeMode="contain"
        aria-hidden
        testID={testID}
        style={[{ width: size, height: size }, isFlipped && mirrored]}
      />
      {Boolean(caption) && (
        <Text fontSize="tinycopy" fontVariation="condensed" color="contentOnDark" numberOfLines={1}>
          {caption}
        </Text>
      )}
    </Column>
  );
}
