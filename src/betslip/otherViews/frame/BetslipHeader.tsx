/*
 * Draws a header with the number of selections, a title above the balance, room for extra content,
 * and a text button that leaves the view. Count and balance come from hooks, so the parent hands
 * over just the title and the extra content. Leaving is a change of mode in the store, not a step
 * back in a navigation history.
 */
import type { ReactNode } from 'react';
import { RowDivider } from '#/design-system/sportsbook';
import { selectSportsbookPlayableBalance } from '#/config/session/sessionSelectors';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useGetDollarWalletBalance } from '#/navigation/webFrame/walletBalance';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { BetCountDot } from '../../fastBet/header/BetCountDot';
import { betslipActions } from '../../model/betslipSlice';
import { BetslipMode } from '../../model/betslipTypes';
import { getNumberOfSelectionsInBetslip } from '../../model/selectors/betslipSelectors';

/** The least that the title gets beside the way back. */
const TITLE_WIDTH = 185;

interface BetslipHeaderProps {
  /**
   * Shown as it is, and also spoken first in the label, where the number of selections follows
   * after a comma.
   */
  title: string;
  /** Beside the title. */
  children?: ReactNode;
}

/** Of the betslip's other views: which bets they are about, and the way back to all bets. */
export function BetslipHeader({ title, children }: BetslipHeaderProps) {
  const dispatch = useStoreDispatch();
  // Used twice: as the dot, which is hidden from screen readers, and in the title's label, which
  // speaks the number in its place.
  const count = useStateSelector(getNumberOfSelectionsInBetslip);
  const balance = useGetDollarWalletBalance(selectSportsbookPlayableBalance);
  // Both wordings go along with the quantity, so the choice between singular and plural is left to
  // the copy function.
  const selections = {
    quantity: count,
    one: 'betSlipContainer.betslipHeader.selectionsAccessibilityLabel.one',
    other: 'betSlipContainer.betslipHeader.selectionsAccessibilityLabel.other',
  } as const;
  // The title's row starts at TITLE_WIDTH and grows into spare room. In a row with 320 inside, 135
  // remain beside it; a way back that needs 150 wraps below, and the header can grow because its
  // height is just a minimum.
  return (
    <Column backgroundColor="content">
      <Row
        minHeight={56}
        alignChildren="center"
        // With large texts the way back has a line of its own.
        flexWrap="wrap"
        contentDistribution="space-between"
        paddingY="smaller"
        paddingLeft="screenEdge"
        paddingRight="siblingSpace"
      >
        <Row width={TITLE_WIDTH} grow alignChildren="center">
          <Row accessibilityHideChildren>
            <BetCountDot count={count} />
          </Row>
          <Column shrink paddingLeft="siblingSpace">
            <Text
              fontSize="subheading"
              fontVariation="bold"
              color="heading"
              accessibilityRole="header"
              accessibilityLabel={`${title}, ${QVLocalisedString(selections, { count })}`}
            >
              {title}
            </Text>
            <Text fontSize="smallcopy" color="subCopy">
              {QVLocalisedString('betSlipContainer.betslipHeader.balance', { balance })}
            </Text>
          </Column>
          {children}
        </Row>
        <Touchable
          minHeight={44}
          contentPosition="center"
          paddingRight="siblingSpace"
          accessibilityRole="button"
          accessibilityHint={QVLocalisedString('betSlipContainer.betslipHeader.accessibilityLabel.closeHint')}
          onInteraction={() => dispatch(betslipActions.updateMode(BetslipMode.STRAIGHTS))}
        >
          <Text color="link">{QVLocalisedString('betSlipContainer.betslipHeader.backToBetslip')}</Text>
        </Touchable>
      </Row>
      <RowDivider fullWidth />
    </Column>
  );
}
