/*
 * Draws one button that holds the dot with the selection count, the title and, where there is one,
 * the subtitle. It keeps no state: the count, the texts and the press handler come from the
 * caller. The spoken label is built here from the count and the betslip's name unless the caller
 * passes its own.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { BetCountDot } from './BetCountDot';

export const fastBetTitleTestId = 'kelvora-fast-bet-title';
/**
 * The summary beside the title takes this as its minimum height, too, so a change here moves both
 * press areas.
 */
export const FAST_BET_HEADER_HEIGHT = 54;

interface FastBetTitleProps {
  title: string;
  /** Without "betslip", for screen readers. */
  betslipName?: string;
  subtitle?: string;
  /** Selections on the betslip. */
  count: number;
  onInteraction(): void;
  accessibilityLabel?: string;
}

/**
 * Joins two phrases with a space, the number of selections and then where the press leads; the
 * name goes into both.
 */
function describe(count: number, betslipName: string) {
  const { one, other } = {
    one: 'betslip.betslipHeader.selectionsAccessibilityLabelNamedBetslip.one',
    other: 'betslip.betslipHeader.selectionsAccessibilityLabelNamedBetslip.other',
  } as const;
  // The count is passed twice: as the quantity that goes with the two wordings, and as a value to
  // fill into the text.
  const selections = LocalisedString({ quantity: count, one, other }, { count, betslipName });
  return `${selections} ${LocalisedString('betslip.betActionButton.goToNamedBetslip', { betslipName })}`;
}

/** The name of the betslip that the bet lies on, and the way there. */
export const FastBetTitle = ({
  title,
  betslipName = title,
  subtitle,
  count,
  onInteraction,
  accessibilityLabel = describe(count, betslipName),
}: FastBetTitleProps) => (
  <Touchable
    direction="row"
    minHeight={FAST_BET_HEADER_HEIGHT}
    alignChildren="center"
    gap="siblingSpace"
    accessible
    accessibilityRole="button"
    accessibilityLabel={accessibilityLabel}
    onInteraction={onInteraction}
  >
    <BetCountDot count={count} />
    <Column>
      <Text fontSize="subheading" fontVariation="bold" color="link" testID={fastBetTitleTestId}>
        {title}
      </Text>
      {subtitle ? (
        <Text fontSize="smallcopy" color="subCopy">
          {subtitle}
        </Text>
      ) : null}
    </Column>
  </Touchable>
);
