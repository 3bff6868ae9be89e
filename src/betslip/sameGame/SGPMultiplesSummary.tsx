/*
 * Shows the wording from getSGPMultiplesText in the look picked by `styling`, or nothing when the
 * number of same game parlays is absent or 0. Pairs of spaces are narrowed to one before display,
 * because the wording for a single parlay can hold two in a row.
 */
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text, type TextProps } from '#/design-system/sportsbook/text/Text';
import { getSGPMultiplesText, type SGPMultiplesWords } from './getSGPMultiplesText';

/** By where it stands. */
const looks = {
  betslip: { numberOfLines: 1, fontSize: 'smallcopy', color: 'copy', paddingBottom: 'siblingSpace' },
  rewardsDrawer: { numberOfLines: 1, fontSize: 'smallcopy', color: 'copy' },
  myBets: { numberOfLines: 2, fontSize: 'smallcopy', color: 'copy', fontVariation: 'default' },
  receipt: { numberOfLines: 2, fontSize: 'smallcopy', color: 'copy', textAlign: 'right' },
} as const satisfies Record<string, TextProps>;

/**
 * The count is loosened to optional here, while getSGPMultiplesText needs a number; the check for
 * a truthy count bridges the two.
 */
interface SGPMultiplesSummaryProps extends Omit<SGPMultiplesWords, 'includesMultipleSGP'> {
  includesMultipleSGP?: number;
  styling: keyof typeof looks;
}

/** In one line, what a bet on several games is made of. */
export const SGPMultiplesSummary = ({ styling, includesMultipleSGP, ...words }: SGPMultiplesSummaryProps) =>
  includesMultipleSGP ? (
    <Row fill={styling === 'myBets'} shrink>
      <Text shrink testID="sgp-summary" {...looks[styling]}>
        {getSGPMultiplesText({ includesMultipleSGP, ...words }).replaceAll('  ', ' ')}
      </Text>
    </Row>
  ) : null;
