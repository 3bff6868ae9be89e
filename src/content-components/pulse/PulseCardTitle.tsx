/*
 * Picks one of three headings for a card: the narrative alone, a short title above the narrative,
 * or the full title. The first two need support for the experiment, both extra texts and a
 * matching variant; whatever falls short of that ends at the full title.
 */
import { PulseNarrativeExpMultiVariants } from '#/config/flags/variants';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';

interface PulseCardTitleProps {
  title: string;
  shortTitle?: string;
  narrative?: string;
  variant?: PulseNarrativeExpMultiVariants;
  isNarrativeExperimentSupported?: boolean;
  titleLineCount: number;
}

/** The title of a card, or what the experiment puts in its place. */
export function PulseCardTitle({
  title,
  shortTitle,
  narrative,
  variant,
  isNarrativeExperimentSupported = false,
  titleLineCount,
}: PulseCardTitleProps) {
  const hasNarrative = isNarrativeExperimentSupported && shortTitle && narrative;
  if (hasNarrative && variant === PulseNarrativeExpMultiVariants.NARRATIVE) {
    return (
      <Text fontSize="smallcopy" numberOfLines={titleLineCount} lineHeight={16}>
        {narrative}
      </Text>
    );
  }
  // `titleLineCount` limits the narrative only, and the short title adds a line of its own. With a
  // count of 2 this takes up to 18 + 2 * 15 = 48, against 2 * 22 = 44 for the full title.
  if (hasNarrative && variant === PulseNarrativeExpMultiVariants.SHORTER_TITLE_COMBINED_NARRATIVE) {
    return (
      <Column>
        <Text fontSize="default" fontVariation="bold" color="heading" numberOfLines={1} lineHeight={18}>
          {shortTitle}
        </Text>
        <Text fontSize="smallcopy" numberOfLines={titleLineCount} lineHeight={15}>
          {narrative}
        </Text>
      </Column>
    );
  }
  return (
    <Text fontSize="default" fontVariation="bold" color="heading" numberOfLines={titleLineCount} lineHeight={22}>
      {title}
    </Text>
  );
}
