import { type ReactNode, use } from 'react';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import type { Space } from '#/design-system/sportsbook/styles/styleProps';
import type { BetHeader } from '../../model/rows/rowTypes';
import { BetCell } from '../BetCell';
import { LiveEventLinksContainer } from '../liveScores/LiveEventLinksContainer';
import { BetStatus } from '../outcome/BetStatus';
import { ResultIconSize } from '../outcome/StatusIcon';
import { BetWithLegsHeader } from './BetWithLegsHeader';
import { BetFoldingContext } from './FoldableBets';
import { LegCell } from './LegCell';
import { legDivider } from './legDivider';

interface MultiLegBetContainerProps {
  header: BetHeader;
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

/** The head of a bet with legs, which are rows of their own: a press folds them away or shows them. */
export function MultiLegBetContainer({
  header,
  children,
  paddingBottom = 'small',
  renderAsLeg = false,
  isFirstMultiLeg = false,
  showLiveEventLinks = false,
  eventId,
  links,
  comp,
}: MultiLegBetContainerProps) {
  const folding = use(BetFoldingContext);
  const isExpanded = folding.isExpanded(header);
  const content = (
    <>
      <Touchable
        disabled={renderAsLeg}
        minHeight={renderAsLeg ? undefined : 44}
        accessibilityRole={renderAsLeg ? undefined : 'button'}
        accessibilityState={{ expanded: isExpanded }}
        onInteraction={() => folding.toggle(header)}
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
    </>
  );
  if (!renderAsLeg) return <BetCell isBelowBanner={header.isGain}>{content}</BetCell>;
  return (
    <LegCell betId={header.betId} {...(isFirstMultiLeg && legDivider)}>
      {content}
    </LegCell>
  );
}
