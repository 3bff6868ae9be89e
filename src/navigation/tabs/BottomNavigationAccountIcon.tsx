import { isIOSDevice } from '#/config/platform/platformChecks';
import { isLoggedIn, selectSportsbookPlayableBalance, walletFetchSuccess } from '#/config/session/sessionSelectors';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Text } from '#/design-system/sportsbook/text/Text';
import { isBalanceHidden } from '#/store/session';
import { useStateSelector } from '#/store/useStateSelector';
import { textScale } from '#/config/theme/textScale';
import { useGetDollarWalletBalance } from '#/store/session/walletBalance';

const ICON_SIZE = 16;
/** In place of an icon it is no larger than one, whatever the size of the texts. */
const LABEL_SIZE = 13;
const LEAST_LABEL_SIZE = 9;
const TABLET_FROM_WIDTH = 768;
const TABS = 5;
const TAB_MARGIN = 3;
/** How wide a digit is, as a part of the font size. */
const DIGIT_WIDTH = 0.53;

/** A large balance gets a smaller type, so that it stays within its tab. */
function sizeOfLabel(balance: string, windowWidth: number) {
  const fitting = (windowWidth / TABS - 2 * TAB_MARGIN) / (balance.length * DIGIT_WIDTH);
  return Math.max(LEAST_LABEL_SIZE, Math.min(LABEL_SIZE, fitting));
}

/** The balance stands in place of the account tab's icon while there is one to show. */
export function BottomNavigationAccountIcon({ focused }: { focused: boolean }) {
  const isHidden = useStateSelector(isBalanceHidden);
  const hasBalance = useStateSelector((state) => isLoggedIn(state) && walletFetchSuccess(state));
  const balance = useGetDollarWalletBalance(selectSportsbookPlayableBalance, true);
  const { width } = useDisplayDimensions();
  const isTablet = width >= TABLET_FROM_WIDTH && isIOSDevice;
  const color = focused ? 'link' : 'copy';

  if (isHidden) return <Icon name="hide" size={ICON_SIZE} fill={color} />;
  if (!hasBalance) return <Icon name="player" size={ICON_SIZE} fill={color} />;
  return (
    <Text
      height={ICON_SIZE}
      fontSize={sizeOfLabel(balance, width) / textScale}
      color={color}
      // The tab bar draws both looks over each other: one of them is read out.
      aria-hidden={focused}
      {...(isTablet && { minWidth: 90, marginLeft: 60 })}
    >
      {balance}
    </Text>
  );
}
