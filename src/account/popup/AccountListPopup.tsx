/*
 * Shows the account menu in a modal window at the right edge, below the header. From top to bottom
 * it holds the balance, the rewards, the links for the customer's region, the VIP links where they
 * apply, and the log-out. Its owner keeps the open state and measures `top`; the popup itself only
 * asks to be closed, through `onClose`. Pressing a link doesn't call that: `LoggedInAccountHeader`
 * closes the popup when the path changes.
 */
import { ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { getIsUserSportsbookVIPUser, getSportsbookRegion } from '#/config/session/sessionSelectors';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { HiddenTouchArea } from '#/design-system/accessibility/HiddenTouchArea';
import { ModalFrame } from '#/design-system/sheets/modal/ModalFrame';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { Column, QVBottomSheetModalProvider, Row, RowDivider, ScrollView, Text } from '#/design-system/sportsbook';
import { Link } from '#/navigation/links/Link';
import { useStateSelector } from '#/store/useStateSelector';
import { AccountBalance } from '../balance/AccountBalance';
import { Logout } from '../balance/Logout';
import { GenerosityList } from '../rewardsList/GenerosityList';
import { VIPList } from '../vip/VIPList';
import { createHeaderLinkClickLogger } from './createHeaderLinkClickLogger';
import { getAccountListPopupLinks } from '../links/getAccountListPopupLinks';
import { useWindowSizes } from './useWindowSizes';

interface AccountListPopupProps {
  /**
   * The popup is rendered while closed too, so its hooks run then as well. The rewards list gets
   * this flag for itself, besides the frame.
   */
  isOpen: boolean;
  /** The foot of the header, from the top of the window. */
  top: number;
  /**
   * Called for the back action and for a press beside the popup. The owner must then set `isOpen`
   * to false, or the popup stays.
   */
  onClose: () => void;
}

/** A strip of the page beside the popup would only look like a mistake. */
const NARROWEST_REST = 120;

/** The customer's account, hanging from the header. */
export function AccountListPopup({ isOpen, top, onClose }: AccountListPopupProps) {
  const { analytics } = useDependencies();
  // The theme gives the usual width of the dropdown. If that were 360, a window of 479 would be
  // filled from side to side, since 479 is less than 360 + 120, while one of 480 would show the
  // popup at 360 and leave 120 beside it.
  const { other } = useStyleTheme();
  // The height limits the popup to what is left below the header: in a window of 800 with `top` at
  // 64, it grows to at most 736 and scrolls beyond that.
  const { width, height } = useWindowSizes();
  // Added as padding inside the scrolled content, so the log-out at the end can be scrolled clear
  // of the inset at the bottom of the screen.
  const { bottom } = useSafeInsets();
  const region = useStateSelector(getSportsbookRegion);
  const isVIP = useStateSelector(getIsUserSportsbookVIPUser);
  // The hook has to stay to the left of `&&`. After `isVIP` it would be skipped for other
  // customers, and the number of hooks would change between renders once the VIP status does.
  const hasVIPLinks = useFeatureFlag(Flag.VESKO_VIP_ACCOUNT_LINKS) && isVIP;
  return (
    <ModalFrame isOpen={isOpen} onBack={onClose}>
      {/* Sheets of the app would open behind this window. */}
      <QVBottomSheetModalProvider>
        <HiddenTouchArea onPress={onClose} />
        <Column
          absolute
          top={top}
          right={0}
          width={width < other.dropdown.width + NARROWEST_REST ? width : other.dropdown.width}
          maxHeight={height - top}
          backgroundColor="plain"
          shadow={{ orientation: 'center', blur: 8 }}
        >
          <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
            <AccountBalance />
            <GenerosityList moduleName={ModuleNames.ACCOUNT_PANEL} isOpen={isOpen} />
            {getAccountListPopupLinks(region).map((link) => (
              <Column key={link.route}>
                <RowDivider fullWidth />
                <Link
                  route={link.route}
                  title={link.title}
                  analyticsHandler={createHeaderLinkClickLogger(analytics, link)}
                  effect="opacity"
                  contentPosition="center"
                  minHeight={44}
                  paddingX="screenEdge"
                  paddingY="small"
                >
                  <Text color="primary">{link.title}</Text>
                </Link>
              </Column>
            ))}
            {hasVIPLinks && <VIPList />}
            <RowDivider fullWidth />
            <Row paddingX="screenEdge">
              <Logout caller="popup" />
            </Row>
          </ScrollView>
        </Column>
      </QVBottomSheetModalProvider>
    </ModalFrame>
  );
}
