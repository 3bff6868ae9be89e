/*
 * Draws the green band on top of a receipt and announces its message to screen readers. One text
 * serves both the announcement and the visible title, so they can't drift apart. The content type
 * decides the tag before the title and, for a same game parlay, the title itself.
 */
import type { ReactNode } from 'react';
import { useAnnouncement } from '#/design-system/accessibility/useAnnouncement';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { SGPTag } from '#/markets/rows/footers/SGPTag';
import { Content } from '../../model/receipts/receiptModel';
import { SGPMultiTag } from './SGPMultiTag';

interface BetReceiptHeaderProps {
  title: string;
  /**
   * Only SGP and SGMMultiples change the band; with another value, or none, it shows the plain
   * title.
   */
  content?: Content;
  /** Empty for several bets: each has its own. */
  betId: string;
  /** What can be done with the bet, at the end of the band. */
  children?: ReactNode;
}

/** Says that the bets are placed. */
export function BetReceiptHeader({ title, content, betId, children }: BetReceiptHeaderProps) {
  const copy = QVLocalisedString('betReceipt.header');
  // For an SGP the title prop is ignored and the words are put together from the header copy.
  // SGMMultiples gets a tag but keeps the title it was given.
  const words = content === Content.SGP ? `${copy.sameGameParlay} ${copy.placed}` : title;
  useAnnouncement(words);
  // The logo is placed absolutely, so it takes no room from the title, and the hidden overflow
  // cuts it to the band.
  return (
    <Row
      minHeight={48}
      paddingLeft="screenEdge"
      paddingY="smaller"
      alignChildren="center"
      backgroundColor="success"
      borderTopRadius="default"
      overflow="hidden"
    >
      <Column absolute top={0} right={0} opacity={0.15}>
        <Icon name="myBetsFooterLogo" width={154} height={145} fill="copyDarkBackground" />
      </Column>
      <Icon name="tickCircle" size={17} fill="copyDarkBackground" />
      <Column fill marginLeft="siblingSpace" accessibilityRole="alert">
        <Row alignChildren="center" gap="smaller">
          {content === Content.SGP && <SGPTag />}
          {content === Content.SGMMultiples && <SGPMultiTag />}
          <Text shrink accessibilityRole="header" color="copyDarkBackground" fontSize="subheading" fontVariation="bold">
            {words}
          </Text>
        </Row>
        {betId !== '' && (
          <Text color="copyDarkBackground" fontSize="tinycopy" fontVariation="condensed">
            {QVLocalisedString('betReceipt.header.betId', { betId })}
          </Text>
        )}
      </Column>
      {children}
    </Row>
  );
}
