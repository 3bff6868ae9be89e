import type { ReactNode } from 'react';
import { EnvironmentCountry } from '#/config/environment/hostTypes';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { RouteNames } from '#/config/routes/routeNames';
import { getLoginStatus, getSportsbookCountry } from '#/config/session/sessionSelectors';
import { errorCopy } from '#/navigation/emptyStates/errorCopy';
import { ScreenEmptyState, type ScreenEmptyStateProps } from '#/navigation/emptyStates/ScreenEmptyState';
import { useStateSelector } from '#/store/useStateSelector';

const refusals = {
  featureDisabled: {
    statusCode: '404',
    titleCopy: 'passTheLeg.featureDisabled.title',
    subtitleCopy: 'passTheLeg.featureDisabled.subTitle',
    buttonCopy: 'passTheLeg.featureDisabled.buttonText',
    buttonRouteName: RouteNames.HOME,
    icon: 'Calendar',
  },
  otherCountry: {
    statusCode: '404',
    titleCopy: 'passTheLeg.canada.notAvailable.title',
    subtitleCopy: 'passTheLeg.canada.notAvailable.subtitle',
    buttonCopy: errorCopy.pageNotFound.buttonCopy,
    buttonRouteName: RouteNames.HOME,
    icon: 'Shoe',
  },
  loggedOut: {
    titleCopy: 'passTheLeg.emptyState.loginTitle',
    subtitleCopy: 'passTheLeg.emptyState.loginSubtitle',
    buttonCopy: 'passTheLeg.emptyState.login',
    buttonRouteName: RouteNames.LOGIN,
    icon: 'FieldGoal',
  },
  notFound: {
    titleCopy: 'passTheLeg.urlNotFound.title',
    subtitleCopy: 'passTheLeg.urlNotFound.subtitle',
    buttonCopy: 'passTheLeg.urlNotFound.buttonText',
    buttonRouteName: RouteNames.HOME,
    icon: 'FieldGoal',
  },
} as const satisfies Record<string, ScreenEmptyStateProps>;

interface GateProps {
  Loading: ReactNode;
  /** Of the group build that the screen is about, if it is about one. */
  sharedBetExistsStatus?: { betLoading: boolean; betExists?: boolean };
  /** Not drawn before the customer may see it. */
  children: ReactNode;
}

/** Group builds are for customers in the United States who have logged in. Everybody else learns what is missing. */
export function PassTheLegGateKeeping({ Loading, sharedBetExistsStatus, children }: GateProps) {
  const isEnabled = useFeatureFlag(Flag.PLIM_PASS_THE_LEG);
  const country = useStateSelector(getSportsbookCountry);
  const loginStatus = useStateSelector(getLoginStatus);
  if (!isEnabled) return <ScreenEmptyState {...refusals.featureDisabled} />;
  if (country !== EnvironmentCountry.USA) return <ScreenEmptyState {...refusals.otherCountry} />;
  if (loginStatus === 'LOGGED_OUT') return <ScreenEmptyState {...refusals.loggedOut} />;
  if (loginStatus !== 'LOGGED_IN' || sharedBetExistsStatus?.betLoading) return Loading;
  if (sharedBetExistsStatus?.betExists === false) return <ScreenEmptyState {...refusals.notFound} />;
  return children;
}
