/*
 * Draws one left-out selection with a button that removes it. The press only sets isDeleted, which
 * the deletion wrapper acts on; when the wrapper reports completion, onDeleteLeg gets the id and
 * the owner can drop the leg from its data. The remaining props change only colours, texts and
 * what a screen reader says.
 */
import { useState } from 'react';
import LocalisedString from '#/config/copy/LocalisedString';
import { TalvoraIcon } from '#/design-system/shared/small/TalvoraIcon';
import { BodyText, Flex, Touchable } from '#/design-system/talvora';
import { AnimatedDeletionWrapper } from '../../deletion/AnimatedDeletionWrapper';

/** A leg as the betslip that owns it describes it. */
export interface ConflictLegRecord {
  /**
   * Comes back through onDeleteLeg, and is the React key in the list of conflicts.
   */
  id: string;
  description: string;
  eventName?: string;
  formattedEventTime?: string;
  /** The row has left the screen. */
  onDeleteLeg: (legId: string) => void;
}

interface ConflictLegProps extends ConflictLegRecord {
  /** Nobody can bet on it at the moment. */
  isSuspended?: boolean;
  /** Its place among the legs, from 1. */
  positionInList?: number;
  /**
   * Counts only together with positionInList; if either is missing, no place is read out.
   */
  listLength?: number;
}

/** A selection that takes no part in the bet, and the way to remove it. */
export function ConflictLeg({
  id,
  description,
  eventName,
  formattedEventTime,
  onDeleteLeg,
  isSuspended = false,
  positionInList,
  listLength,
}: ConflictLegProps) {
  // Nothing here sets it back to false, so the owner is expected to drop the leg once onDeleteLeg
  // is called.
  const [isDeleted, setIsDeleted] = useState(false);
  const color = isSuspended ? 'contentDisabled' : 'contentDefault';
  // Places start at 1, so the truth test turns down no real one. Undefined leaves the block
  // without a label of its own, and a screen reader takes the texts inside it.
  const place =
    positionInList && listLength
      ? LocalisedString('betslip.accessibility.summary.leg.label', { positionInList, listLength, description })
      : undefined;
  // The delete button stays outside the accessible text block, because a screen reader would
  // otherwise treat both as one element.
  return (
    <AnimatedDeletionWrapper delete={isDeleted} onCompletion={() => onDeleteLeg(id)}>
      <Flex bg={isSuspended ? 'backgroundSurface' : 'systemWarningBackgroundSubtle'} px="space2" testID="betslip-leg">
        <Touchable
          width={44}
          minHeight={44}
          alignItems="center"
          justifyContent="center"
          accessibilityRole="button"
          accessibilityLabel={LocalisedString('betslip.accessibility.summary.leg.delete', { description })}
          onPress={() => setIsDeleted(true)}
        >
          <TalvoraIcon iconName="GeneralRemoveCircle" size="sm" color="coreRed" />
        </Touchable>
        <Flex direction="column" flex={1} py="space2" gap="space1" accessible accessibilityLabel={place}>
          <Flex justify="space-between" gap="space2">
            <BodyText strong flex={1} color={color}>
              {description}
            </BodyText>
            {isSuspended && (
              <BodyText size="sm" strong case="uppercase" color="systemWarningContentAccent">
                {LocalisedString('betslip.betslip.leg.suspended')}
              </BodyText>
            )}
          </Flex>
          <Flex justify="space-between" gap="space2">
            <BodyText size="sm" flex={1} numberOfLines={1} color={color}>
              {eventName}
            </BodyText>
            <BodyText size="sm" case="uppercase" color={isSuspended ? 'contentDisabled' : 'contentSubtle'}>
              {formattedEventTime}
            </BodyText>
          </Flex>
        </Flex>
      </Flex>
    </AnimatedDeletionWrapper>
  );
}
