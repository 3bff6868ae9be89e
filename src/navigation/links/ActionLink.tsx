import { useStoreDispatch } from '#/store/useStoreDispatch';
import { Touchable, type TouchableProps } from '#/design-system/sportsbook/press/Touchable';
import type { ActionLinkDetails } from '../quickLinks/quickLinkRecord';
import { makeSelection, type SelectionSource } from '../quickLinks/selectionMaker';

interface ActionLinkProps extends Omit<TouchableProps, 'title'>, ActionLinkDetails {
  source?: SelectionSource;
}

/** Adds a selection to the betslip. Its own press takes the place of a given `onInteraction`. */
export function ActionLink({ marketId, selectionId, source, title, ...props }: ActionLinkProps) {
  const dispatch = useStoreDispatch();
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={title}
      {...props}
      onInteraction={() => void dispatch(makeSelection({ runner: { marketId, selectionId }, source }))}
    />
  );
}
