import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { WarningBox } from '../notices/WarningBox';
import { BetTitle } from './BetTitle';

/** In place of a bet whose selections exclude each other: it has no price, and nothing can be put on it. */
export const UncombinableBet = ({ variant }: { variant: 'parlay' | 'sgp' | 'sgp_plus' }) => (
  <Column>
    <Column paddingX="screenEdge" paddingY="siblingSpace">
      {variant === 'parlay' ? (
        <Text fontVariation="bold" fontSize="subheading" accessibilityRole="header">
          {QVLocalisedString('betSlipContainer.parlayCell.errorTitle')}
        </Text>
      ) : (
        <BetTitle variant={variant} legCount={0} showsLegCount />
      )}
    </Column>
    <WarningBox text={QVLocalisedString('betslipErrorText.cannotBeCombined')} />
  </Column>
);
