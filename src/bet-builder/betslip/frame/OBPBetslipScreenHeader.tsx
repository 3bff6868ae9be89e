/*
 * Fills the shared betslip header from the store and the navigation. The selection count is shown
 * and also chooses the wording of the spoken title. The way back is passed on native platforms
 * only, and the balance only there and to a customer who is logged in.
 */
import { BetslipHeader } from '#/betslip/frame/BetslipHeader';
import { isNative } from '#/config/platform/platformChecks';
import { isLoggedIn, selectSportsbookPlayableBalance } from '#/config/session/sessionSelectors';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useGetDollarWalletBalance } from '#/store/session/walletBalance';
import { useStateSelector } from '#/store/useStateSelector';
import { getSelectedChoicesCount } from '../../model/selectors/betslipSelectors';

const betslipName = 'Kelvora';

/** How many selections there are on the bet builder's betslip, the money for them, and the way back. */
export function OBPBetslipScreenHeader() {
  const { goBackWithinSite } = useNavigation();
  const count = useStateSelector(getSelectedChoicesCount);
  // The selector stands before isNative on purpose: the other way round, && could skip the hook.
  const hasBalance = useStateSelector(isLoggedIn) && isNative;
  // Read on each render, since a hook can't be called conditionally; hasBalance decides further
  // down whether the amount is shown.
  const balance = useGetDollarWalletBalance(selectSportsbookPlayableBalance);
  return (
    <BetslipHeader
      selectedLegsCount={count}
      title={QVLocalisedString('obp.betslip.header.title', { obpExperienceName: betslipName })}
      spokenTitle={QVLocalisedString(
        {
          quantity: count,
          one: 'obp.betslip.header.selectionsAccessibilityLabel.one',
          other: 'obp.betslip.header.selectionsAccessibilityLabel.other',
        },
        { count, betslipName },
      )}
      titleHint={QVLocalisedString('obp.betslip.header.accessibilityLabel.openHint')}
      balance={hasBalance ? QVLocalisedString('obp.betslip.header.balance', { balance }) : undefined}
      goBack={
        isNative
          ? {
              text: QVLocalisedString('obp.betslip.header.close'),
              label: QVLocalisedString('obp.betslip.header.accessibilityLabel.close'),
              hint: QVLocalisedString('obp.betslip.header.accessibilityLabel.closeHint'),
              onPress: goBackWithinSite,
            }
          : undefined
      }
    />
  );
}
