/*
 * Draws a small icon beside a side when the live data says that side has possession, and renders
 * nothing at all otherwise.
 */
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import type { SideProps } from '#/live/model/scoreRecord';
import { createGetIsInPosession } from '#/live/model/situationSelectors';
import { useOwnSelector } from '#/store/useOwnSelector';

/** Marks the side that has the ball or the serve. */
export function PossessionIndicator({ testID, ...props }: SideProps & { testID?: string }) {
  // The test ID is taken out first, so the selector gets just what identifies the side.
  const isInPossession = useOwnSelector(createGetIsInPosession, props);
  if (!isInPossession) return null;
  return (
    <Column testID={testID}>
      <Icon name="possession" width={8} height={10} fill="copy" />
    </Column>
  );
}
