import { isIOSDevice } from '#/config/platform/platformChecks';
import { isLoggedIn, selectSportsbookPlayableBalance, walletFetchSuccess } from '#/config/session/sessionSelectors';
import { useDisplayDimensions } from '#/design-system/sportsbook/display/displaySize';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Text } from '#/design-system/sportsbook/text/Text';
import { isBalanceHidden } from '#/store/session';
import { useStateSelector } from '#/store/useStateSelector';
import { textScale } from '#/config/theme/textScale';
import { useGetDollarWalletBalance } from './walletBalance';

const ICON_SIZE = 16;
/** In place of an icon it is no larger than one, whatever the size of the texts. */
const LABEL_SIZE = 13;
const TABLET_FROM_WIDTH = 768;

/** The balance stands in place of the account tab's icon while there is one to show. */
export function BottomNavigationAccountIcon({ focused }: { focused: boolean }) {
  const isHidden = useStateSelector(isBalanceHidden);
  const hasBalance = useStateSelector((state) => isLoggedIn(state) && walletFetchSuccess(state));
  const balance = useGetDollarWalletBalance(selectSportsbookPlayableBalance, true);
  const isTablet = useDisplayDimensions().width >= TABLET_FROM_WIDTH && isIOSDevice;
  const color = focused ? 'link' : 'copy';

  if (isHidden) return <Icon name="hide" size={ICON_SIZE} fill={color} />;
  if (!hasBalance) return <Icon name="player" size={ICON_SIZE} fill={color} />;
  return (
    <Text
      height={ICON_SIZE}
      fontSize={LABEL_SIZE / textScale}
      color={color}
      {...(isTablet && { minWidth: 90, marginLeft: 60 })}
    >
      {balance}
    </Text>
  );
}
