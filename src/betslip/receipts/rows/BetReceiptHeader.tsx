/*
 * Draws the success band of a receipt with its title, the logo for the bet type, and a small line
 * with the bet id and date. The title is announced to screen readers exactly as given, so the
 * caller must word it for the bet type. Actions passed as children take the end of the row, after
 * the text column has filled the space between.
 */
import type { ReactNode } from 'react';
import LocalisedString from '#/config/copy/LocalisedString';
import { corePalette as core } from '#/config/theme/tokens/corePalette';
import { useAnnouncement } from '#/design-system/accessibility/useAnnouncement';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { colorRGB } from '#/design-system/styles/ColorRGB';
import { SGPMultiBetIcon } from '../../betCell/SGPMultiBetIcon';

interface BetReceiptHeaderProps {
  /**
   * Both shown and announced; betType adds a logo but doesn't alter these words.
   */
  title: string;
  /** "SGP" and "sgmMultiples" have a logo. */
  betType?: string;
  /** None for several bets: each has its own. */
  betId?: string;
  /** When the bet was placed. */
  date?: string;
  /** What can be done with the bet, at the end of the band. */
  children?: ReactNode;
}

/** Says that the bets are placed. */
export function BetReceiptHeader({ title, betType, betId, date, children }: BetReceiptHeaderProps) {
  // The announcement holds the title alone; the id and the date are left to be read from the band.
  useAnnouncement(title);
  // The date depends on the id: without a betId the small line is dropped, even if a date was
  // passed. With an id but no date, the filter removes the missing part, so no " | " is left
  // hanging. The logo is far taller than the minimum height of 48, and the hidden overflow cuts
  // off what reaches beyond the band.
  return (
    <Row
      minHeight={48}
      paddingLeft="screenEdge"
      alignChildren="center"
      backgroundColor="success"
      borderTopRadius="default"
      overflow="hidden"
    >
      <Column absolute top={0} right={0}>
        <Icon name="myBetsFooterLogo" width={154} height={323} fill={colorRGB(core.coreGreenD1)} />
      </Column>
      <Icon name="tickCircle" size={17} fill="copyDarkBackground" testID="receipt-header-check-icon" />
      <Column fill marginLeft="siblingSpace" paddingY="smaller" accessibilityRole="alert">
        <Row alignChildren="center" gap="smaller">
          <SGPMultiBetIcon betType={betType} testIDPrefix="receipt" />
          <Text
            shrink
            accessibilityRole="header"
            color="copyDarkBackground"
            fontSize="subheading"
            fontVariation="bold"
            testID="receipt-header-title"
          >
            {title}
          </Text>
        </Row>
        {betId ? (
          <Text
            color="copyDarkBackground"
            fontSize="tinycopy"
            fontVariation="condensed"
            numberOfLines={2}
            testID="receipt-header-id-date"
          >
            {[
              LocalisedString('betReceipt.header.betId', { betId }),
              date && LocalisedString('betReceipt.header.date', { date }),
            ]
              .filter(Boolean)
              .join(' | ')}
          </Text>
        ) : null}
      </Column>
      {children}
    </Row>
  );
}
