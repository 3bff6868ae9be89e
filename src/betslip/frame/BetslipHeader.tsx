import type { ReactNode } from 'react';
import { HiddenTouchArea } from '#/design-system/accessibility/HiddenTouchArea';
import { RowDivider } from '#/design-system/sportsbook';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { isBalanceHidden } from '#/store/session';
import { useStateSelector } from '#/store/useStateSelector';
import { BetCountDot } from '../fastBet/header/BetCountDot';

/** The least that the title gets beside the way out. */
const TITLE_WIDTH = 185;

interface BetslipHeaderProps {
  selectedLegsCount: number;
  title: string;
  /** The title as it is read out, with the number of selections. */
  spokenTitle: string;
  titleHint?: string;
  /** Does what a button beside the title does, too. */
  onTitlePress?: () => void;
  /** Below the title. */
  balance?: string;
  /** The way out; none on a page of the web site. */
  goBack?: { text: string; label?: string; hint: string; onPress: () => void };
  /** Beside the title. */
  children?: ReactNode;
}

/** The customer may hide it from onlookers. */
function Balance({ text }: { text: string }) {
  if (useStateSelector(isBalanceHidden)) return null;
  return (
    <Text fontSize="smallcopy" color="subCopy">
      {text}
    </Text>
  );
}

/** How many selections there are on which betslip, and the way out of it. */
export const BetslipHeader = ({
  selectedLegsCount,
  title,
  spokenTitle,
  titleHint,
  onTitlePress,
  balance,
  goBack,
  children,
}: BetslipHeaderProps) => (
  <Column backgroundColor="content">
    <Row
      minHeight={54}
      alignChildren="center"
      // With large texts the way out has a line of its own.
      flexWrap="wrap"
      alignWrappedChildren="center"
      contentDistribution="space-between"
      paddingY="smaller"
      paddingLeft="screenEdge"
      paddingRight="siblingSpace"
    >
      <Row width={TITLE_WIDTH} grow alignChildren="center">
        <Row accessibilityHideChildren>
          <BetCountDot count={selectedLegsCount} />
        </Row>
        <Column shrink paddingLeft="siblingSpace">
          <Text
            fontSize="subheading"
            fontVariation="bold"
            color="heading"
            accessibilityRole="header"
            accessibilityLabel={spokenTitle}
            accessibilityHint={titleHint}
          >
            {title}
          </Text>
          {balance ? <Balance text={balance} /> : null}
          {onTitlePress && <HiddenTouchArea onPress={onTitlePress} />}
        </Column>
        {children}
      </Row>
      {goBack && (
        <Touchable
          minHeight={44}
          contentPosition="center"
          paddingRight="siblingSpace"
          accessibilityRole="button"
          accessibilityLabel={goBack.label}
          accessibilityHint={goBack.hint}
          onInteraction={goBack.onPress}
        >
          <Text color="link">{goBack.text}</Text>
        </Touchable>
      )}
    </Row>
    <RowDivider fullWidth />
  </Column>
);
