import { type ReactNode, useState } from 'react';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { Space } from '#/design-system/sportsbook/styles/styleProps';
import { MyBetResult } from '#/services/documents/myBetVocabulary';
import type { BetHeader } from '../../model/rows/rowTypes';
import { BetCell } from '../BetCell';
import { BetStatus } from '../outcome/BetStatus';
import { BetWithLegsHeader } from './BetWithLegsHeader';
import { legDivider } from './legDivider';
import { LiveEventLinksContainer } from '../liveScores/LiveEventLinksContainer';
import { ResultIconSize } from '../outcome/StatusIcon';

export interface MultiLegBetContainerProps {
  header: BetHeader;
  betLegs: ReactNode;
  /** Under the header, within what a press folds. */
  children?: ReactNode;
  paddingBottom?: Space;
  /** The bet is a leg of another one, and can't be folded. */
  renderAsLeg?: boolean;
  isFirstMultiLeg?: boolean;
  showLiveEventLinks?: boolean;
  eventId?: number;
  links?: string[];
  comp?: string;
}

/** The list draws a bet anew when it comes back into view: it is still folded as the customer left it. */
const expandedHeaders = new WeakMap<BetHeader, boolean>();

/** A bet with legs: a press on its header folds them away or shows them. */
export function MultiLegBetContainer({
  header,
  betLegs,
  children,
  paddingBottom = 'small',
  renderAsLeg = false,
  isFirstMultiLeg = false,
  showLiveEventLinks = false,
  eventId,
  links,
  comp,
}: MultiLegBetContainerProps) {
  const [isExpanded, setIsExpanded] = useState(expandedHeaders.get(header) ?? header.isExpanded);

  function toggle() {
    expandedHeaders.set(header, !isExpanded);
    setIsExpanded(!isExpanded);
  }
  const content = (
    <>
      <Touchable
        disabled={renderAsLeg}
        minHeight={renderAsLeg ? undefined : 44}
        accessibilityRole={renderAsLeg ? undefined : 'button'}
        accessibilityState={{ expanded: isExpanded }}
        onInteraction={toggle}
      >
        <Row>
          {renderAsLeg && <BetStatus isFirstLeg={isFirstMultiLeg} isLastLeg={false} iconSize={ResultIconSize.SMALL} />}
          <Column
            fill
            paddingLeft={renderAsLeg ? 'siblingSpace' : 'screenEdge'}
            paddingRight="screenEdge"
            paddingTop="small"
            paddingBottom={paddingBottom}
            {...(renderAsLeg && !isFirstMultiLeg && legDivider)}
          >
            <BetWithLegsHeader header={header} isExpanded={isExpanded} renderAsLeg={renderAsLeg} />
            {children}
          </Column>
        </Row>
      </Touchable>
      {showLiveEventLinks && (
        <LiveEventLinksContainer eventId={eventId} links={links} comp={comp} hasRoomAbove={paddingBottom !== 0} />
      )}
      {isExpanded && betLegs}
    </>
  );
  if (renderAsLeg) return <Box {...(isFirstMultiLeg && legDivider)}>{content}</Box>;
  return <BetCell isBelowBanner={header.result === MyBetResult.WON}>{content}</BetCell>;
}
