import type { ComponentType } from 'react';
import { getAppPart } from '#/config/dependencies/appPart';
import { isMobileWeb } from '#/config/platform/platformChecks';
import { selectGeolocationStatus } from '#/config/session/sessionSelectors';
import { FullScreenProgressView } from '#/design-system/shared/progress/FullScreenProgressView';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { useStillWaiting } from '#/services/http/hooks/useStillWaiting';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { ScreenEmptyState, type ScreenEmptyStateProps } from './ScreenEmptyState';

interface LocationNeededProps extends Pick<ScreenEmptyStateProps, 'titleCopy' | 'subtitleCopy'> {
  Loading?: ComponentType;
}

/**
 * Stands in for what is open only where bets are allowed, until the customer's location is known. Once the check has
 * failed, a press makes it again, and it says why it fails. A phone's browser has no check: there a press leads to the app.
 */
export function LocationNeeded({
  titleCopy = 'locationNeeded.title',
  subtitleCopy = 'locationNeeded.subtitle',
  Loading = FullScreenProgressView,
}: LocationNeededProps) {
  const dispatch = useStoreDispatch();
  const hasFailed = useStateSelector(selectGeolocationStatus) === 'Errored';
  const isStillWaiting = useStillWaiting(isMobileWeb || hasFailed ? undefined : 'location');
  if (isStillWaiting) return <Loading />;

  function checkAgain() {
    const checkLocation = getAppPart('checkLocationAgain');
    if (checkLocation) dispatch(checkLocation('Location Needed'));
  }
  return (
    <Column fill backgroundColor="screen">
      <ScreenEmptyState
        titleCopy={isMobileWeb ? 'locationNeeded.onWeb.title' : titleCopy}
        subtitleCopy={isMobileWeb ? 'locationNeeded.onWeb.subtitle' : subtitleCopy}
        buttonCopy={isMobileWeb ? 'locationNeeded.onWeb.button' : 'locationNeeded.button'}
        buttonAction={{ onInteraction: checkAgain }}
      />
    </Column>
  );
}
