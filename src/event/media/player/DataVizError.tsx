import { RouteNames } from '#/config/routes/routeNames';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { LoginButton } from '#/navigation/entry/LoginButton';
import { LinkAsButton } from '#/navigation/links/LinkAsButton';
import { CallToAction, type PlayerError } from './playerMessages';

/** On the dark ground of the words. */
const look = {
  type: 'tertiary',
  textColorOverride: 'contentOnDark',
  backgroundGradientOverride: 'transparent',
  underlayColor: '#FFFFFF10',
} as const;

/** In place of a player that can't play: why, and what the customer can do about it. */
export const DataVizError = ({ message, callToAction }: PlayerError) => (
  <Column
    fill
    alignChildren="center"
    contentPosition="center"
    gap="siblingSpace"
    backgroundColor="dataVizBackground"
    accessibilityRole="alert"
  >
    <Icon name="warningDiamond" size={20} fill="contentOnDark" />
    <Text color="contentOnDark" lineHeight="default" textAlign="center" maxWidth={271}>
      {message}
    </Text>
    {callToAction === CallToAction.LOGIN && <LoginButton {...look} text={QVLocalisedString('account.login')} />}
    {callToAction === CallToAction.DEPOSIT && (
      <LinkAsButton {...look} route={RouteNames.DEPOSIT} text={QVLocalisedString('account.depositNow')} />
    )}
  </Column>
);
