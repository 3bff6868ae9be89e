/*
 * Fills a page with a picture, a title and a line of copy, in one wording for a lost connection
 * and another for other failures. The picture goes to CentredPage as a prop and not as a child, so
 * that the page can drop it when room is short while the words and the children stay.
 */
import type { ReactNode } from 'react';
import { isNative } from '#/config/platform/platformChecks';
import { seemsOffline } from '#/navigation/model/appStateSlice';
import { useStateSelector } from '#/store/useStateSelector';
import { DisplaySize, useDisplaySize } from '../../sportsbook/display/displaySize';
import { Icon } from '../../sportsbook/icons/Icon';
import type { BoxStyleProps } from '../../sportsbook/styles/styleProps';
import { Text } from '../../sportsbook/text/Text';
import { CentredPage } from './CentredPage';

/**
 * The result is spread over the defaults of CentredPage, so only a large display moves the content
 * to the start; the others name no contentPosition and stay centred.
 */
function placementOn(display: DisplaySize): BoxStyleProps {
  if (display === DisplaySize.LARGE) return { paddingTop: 'larger', contentPosition: 'start' };
  return isNative ? { paddingY: 'smaller' } : { paddingTop: 'larger', paddingBottom: 'siblingSpace' };
}

/** Stands in for content that could not be loaded; below it the ways on, if there are any. */
export function NetworkError({ children }: { children?: ReactNode }) {
  const isOffline = useStateSelector(seemsOffline);
  const placement = placementOn(useDisplaySize());
  return (
    <CentredPage
      {...placement}
      picture={
        <Icon name={isOffline ? 'noInternetConnectionIllustration' : 'emptyStateNfl'} width={180} height={160} />
      }
    >
      <Text fontSize="title" color="heading" marginTop="large" textAlign="center">
        {QVLocalisedString(
          isOffline ? 'app.noInternetConnection.screen.title' : 'emptyState.networkError.networkErrorTitle',
        )}
      </Text>
      <Text color="copy" textAlign="center">
        {QVLocalisedString(
          isOffline ? 'app.noInternetConnection.screen.description' : 'emptyState.networkError.networkErrorSubtitle',
        )}
      </Text>
      {children}
    </CentredPage>
  );
}
