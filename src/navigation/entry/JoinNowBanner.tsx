import { useWindowDimensions } from 'react-native';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { StorageKey } from '#/config/storage/storageKeys';
import { useStateSelector } from '#/store/useStateSelector';
import { navigationZIndex } from '#/design-system/sportsbook/constants/layers';
import { withoutMargins } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { Shadow } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { getUIConfig } from '../model/getUIConfig';
import { JoinButton } from './JoinButton';
import { LoginButton } from './LoginButton';

interface JoinNowBannerProps {
  shadow?: Shadow;
}

const buttonLook = {
  fontSize: 'default',
  height: 34,
  ...withoutMargins,
  paddingY: 0,
} as const;

/** With less room beside them the buttons stand below the text. */
const LEAST_TEXT_WIDTH = 110;

/** A phone on its side, in points: the banner would take the place of what the page is about. */
const LEAST_WINDOW_HEIGHT = 450;

/** Offers log-in and registration, until someone has logged in on this device. */
export function JoinNowBanner({ shadow }: JoinNowBannerProps) {
  const { storage } = useDependencies();
  const hasRoom = useWindowDimensions().height >= LEAST_WINDOW_HEIGHT;
  // Storage is read with the store: a render would keep what it has once read.
  const isHidden = useStateSelector(
    (state) =>
      isLoggedIn(state) ||
      Boolean(getUIConfig(state)?.hideAlertBanner) ||
      storage.getItem(StorageKey.REGISTERED_USER) === 'true',
  );
  if (isHidden || !hasRoom) return null;
  return (
    <Column shadow={shadow}>
      <Row
        alignChildren="center"
        contentDistribution="space-between"
        gap="siblingSpace"
        padding="base"
        backgroundColor="content"
        borderBottomWidth={1}
        borderBottomColor="default"
        zIndex={navigationZIndex}
        style={{ flexWrap: 'wrap' }}
      >
        <Column style={{ flexGrow: 1, flexShrink: 1, flexBasis: LEAST_TEXT_WIDTH }}>
          <Text fontSize="default" color="heading">
            {QVLocalisedString('joinNowBanner.title')}
          </Text>
          <Text fontSize="subtitle" color="copy">
            {QVLocalisedString('joinNowBanner.subtitle')}
          </Text>
        </Column>
        <Row gap="siblingSpace">
          <LoginButton {...buttonLook} text={QVLocalisedString('account.login')} />
          <JoinButton {...buttonLook} text={QVLocalisedString('account.join')} />
        </Row>
      </Row>
    </Column>
  );
}
