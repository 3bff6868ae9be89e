import { useDependencies } from '#/config/dependencies/DependencyContext';
import { StorageKey } from '#/config/storage/storageKeys';
import { productTokenSets } from '#/config/theme/tokens/themes';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { colorRGB } from '#/design-system/styles/ColorRGB';
import { dismissSmartBanner } from '#/store/session';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { QuickLinkAsButton } from '../../quickLinks/QuickLinkAsButton';
import { useShouldShowSmartAppBanner } from '../useHeaderHeight';
import { getAppDownloadQuickLink } from './appDownloadQuickLink';

const WHITE = colorRGB(productTokenSets.quorvel.colors.coreWhite);

/** Tells customers in a phone's browser that there is an app. */
export function SmartAppBanner() {
  const { smallScreenStaticSizes, storage } = useDependencies();
  const dispatch = useStoreDispatch();
  if (!useShouldShowSmartAppBanner()) return null;
  function dismiss() {
    dispatch(dismissSmartBanner());
    storage.setItem(StorageKey.APP_BANNER_DISMISSED, 'true');
  }
  return (
    <Row
      width="100%"
      height={smallScreenStaticSizes.smartAppBannerHeight}
      backgroundColor="plain"
      alignChildren="center"
      paddingX="siblingSpace"
    >
      <Touchable
        effect="opacity"
        marginRight="siblingSpace"
        accessibilityRole="button"
        accessibilityLabel={QVLocalisedString('modal.closeButton.title')}
        onInteraction={dismiss}
      >
        <Icon name="cross" size={24} fill="copy" />
      </Touchable>
      <Row borderRadius={13} overflow="hidden">
        <Icon name="appIcon" size={42} fill={WHITE} />
      </Row>
      <Column fill marginLeft="siblingSpace">
        <Text color="copy">{QVLocalisedString('smartAppBanner.title')}</Text>
        <Text color="copy" fontSize="subtitle">
          {QVLocalisedString('smartAppBanner.subtitle')}
        </Text>
      </Column>
      <QuickLinkAsButton
        type="primary"
        marginRight={0}
        text={QVLocalisedString('smartAppBanner.downloadAppCTA')}
        quickLink={getAppDownloadQuickLink()}
      />
    </Row>
  );
}
