import { fillPlaceholders } from '#/config/copy/copyLookup';
import { useConfig } from '#/config/staticConfig/ConfigContext';
import { dollarFormatter } from '#/store/maths/money';

/** A fee is shown before it is charged, also while the configuration is missing. */
const ownTexts = {
  feeAppliesText: 'A {feeAmount} fee applies to this bet',
  totalWithFee: '{totalAmount} (includes {feeAmount} fee)',
};

/** What the region charges for each bet, as operations have worded it. Amounts are in dollars. */
export function useBetFeesConfig() {
  const { betFees } = useConfig().config.static ?? {};
  return {
    getFeeAppliesText: (fee: number) =>
      fillPlaceholders(betFees?.feeAppliesText || ownTexts.feeAppliesText, { feeAmount: dollarFormatter(fee) }),
    /** The total is what the customer is charged. */
    getTotalWithFeeText(total: number, fee: number) {
      const amounts = { totalAmount: dollarFormatter(total), feeAmount: dollarFormatter(fee) };
      return fillPlaceholders(betFees?.totalWithFee || ownTexts.totalWithFee, amounts);
    },
    /** Over the wager of a placed bet, which is not all that the customer was charged if there was a fee. */
    getTotalChargeWithFeeText(wager: number, fee: number) {
      if (!betFees?.totalChargeWithFee || !fee) return QVLocalisedString('myBets.betDetails.totalWager');
      const amounts = { totalAmount: dollarFormatter(wager + fee), feeAmount: dollarFormatter(fee) };
      return fillPlaceholders(betFees.totalChargeWithFee, amounts).toLocaleUpperCase('en-US');
    },
    hasConfig: betFees !== undefined,
    getDefaultFeeAmount: () => betFees?.defaultFeeAmount,
    getModalConfig(fee: number | undefined) {
      const modal = betFees?.modal;
      if (!modal?.feeAmount || !fee || fee < 0) return modal;
      return { ...modal, feeAmount: fillPlaceholders(modal.feeAmount, { feeAmount: dollarFormatter(fee) }) };
    },
  };
}
