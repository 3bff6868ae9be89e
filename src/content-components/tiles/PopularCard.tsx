import { Box } from '#/design-system/talvora';
import { GradientBackgroundCard, type GradientBackgroundCardProps } from './GradientBackgroundCard';
import { ExpandedLegsList } from '../legs/ExpandedLegsList';
import type { Leg } from '../legs/leg';
import { LegList } from '../legs/LegList';
import { PopularCardLink } from '../legs/PopularCardLink';
import { ExpandedNarrative } from './ExpandedNarrative';
import { Narrative } from './Narrative';
import { PopularCardFooter, type PopularCardFooterProps } from './PopularCardFooter';

interface PopularCardProps extends Omit<GradientBackgroundCardProps, 'children'>, PopularCardFooterProps {
  /** Shows everything about each leg, as high as that takes. */
  isExpandedCard?: boolean;
  legs: readonly Leg[];
  /** Tells that the bet has more legs than these. */
  showViewAllLegsConnectorDots?: boolean;
  eventName?: string;
  eventDate?: string;
  /** Why the bet is worth a look. */
  narrative?: string;
  /** Opens the event. */
  onPressLink?: () => void;
}

/** A bet of several selections that many have placed, to be placed with one press. */
export function PopularCard({
  isExpandedCard = false,
  legs,
  showViewAllLegsConnectorDots = false,
  eventName,
  eventDate,
  narrative,
  onPressLink,
  displayOdds,
  exampleWager,
  addToBetslipAccessibilityLabel,
  onPressToggleSelection,
  oddsButtonVariant,
  viewAllLegsText,
  onPressViewAllLegs,
  editButtonText,
  onPressEdit,
  ...frame
}: PopularCardProps) {
  return (
    <GradientBackgroundCard {...frame}>
      {!!(eventName || narrative) && (
        <PopularCardLink onPressLink={onPressLink} testID="pressableEvent">
          {isExpandedCard ? (
            <ExpandedNarrative eventName={eventName} eventDate={eventDate} narrative={narrative} />
          ) : (
            <Narrative eventName={eventName} narrative={narrative} />
          )}
        </PopularCardLink>
      )}
      {/* The dashes under the legs lead to the way to the others. */}
      <Box flexGrow={1} gap={showViewAllLegsConnectorDots ? 'space0' : 'space2'}>
        {isExpandedCard ? (
          <Box>
            <ExpandedLegsList legs={legs} />
          </Box>
        ) : (
          <LegList legs={legs} showViewAllLegsConnectorDots={showViewAllLegsConnectorDots} />
        )}
        <PopularCardFooter
          displayOdds={displayOdds}
          exampleWager={exampleWager}
          addToBetslipAccessibilityLabel={addToBetslipAccessibilityLabel}
          onPressToggleSelection={onPressToggleSelection}
          oddsButtonVariant={oddsButtonVariant}
          viewAllLegsText={viewAllLegsText}
          onPressViewAllLegs={onPressViewAllLegs}
          editButtonText={editButtonText}
          onPressEdit={onPressEdit}
        />
      </Box>
    </GradientBackgroundCard>
  );
}
