/*
 * Puts an optional logo and an optional label to the left of a row's content and sets the space
 * above and below it. The place of the row within its market or group goes through gapsOf, whose
 * paddings are spread on the row. The content fills the width that logo and label leave.
 */
import type { ReactNode } from 'react';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { TeamPlayerLogo } from '#/content-components/players/TeamPlayerLogo';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { RowPlace } from '../model/rowRecords';
import { SELECTION_ROW_LABEL_WIDTH } from '../model/rowSizes';

const LOGO_SIZE = 32;

/** Rows under one header stand closer together than markets. */
export const gapsOf = ({
  isAggregateMarket,
  isFirstAggregateMarketRow,
  isLastAggregateMarketRow,
  isFirstRowOfMarket,
}: RowPlace) =>
  ({
    paddingTop: isFirstAggregateMarketRow || (!isAggregateMarket && isFirstRowOfMarket) ? 'small' : 0,
    paddingBottom: isAggregateMarket && !isLastAggregateMarketRow ? 'siblingSpace' : 'small',
  }) as const;

/** Narrow phones have no room for it. */
export function LabelLogo({ logo, isBeforeLabel }: { logo: string; isBeforeLabel: boolean }) {
  const { spacing } = useStyleTheme();
  // The gap belongs between logo and label, so a logo that stands alone gets none.
  const marginRight = isBeforeLabel ? spacing.siblingSpace : 0;
  return (
    <Box>
      <TeamPlayerLogo logo={logo} size={LOGO_SIZE} paddingRight={0} marginRight={marginRight} />
    </Box>
  );
}

interface SelectionRowWrapperProps {
  /**
   * An empty label counts as none. With neither label nor logo the row has no left padding, and
   * the children start at the very edge.
   */
  label?: string;
  marketLabelLogo?: string;
  /**
   * Decides the paddings. A middle row of an aggregate market gets 0 above and siblingSpace below,
   * its last row small below. In other markets the first row gets small above, later rows 0, and
   * each has small below.
   */
  place: RowPlace;
  children: ReactNode;
}

/** Says beside the selections what they are about. */
export function SelectionRowWrapper({ label, marketLabelLogo, place, children }: SelectionRowWrapperProps) {
  return (
    <Row
      {...gapsOf(place)}
      alignChildren="center"
      paddingLeft={label || marketLabelLogo ? 'screenEdge' : 0}
      backgroundColor="content"
    >
      {marketLabelLogo ? <LabelLogo logo={marketLabelLogo} isBeforeLabel={Boolean(label)} /> : null}
      {label ? (
        <Text width={SELECTION_ROW_LABEL_WIDTH} fontVariation="bold" lineHeight="default">
          {label}
        </Text>
      ) : null}
      <Column fill>{children}</Column>
    </Row>
  );
}
