import { fillPlaceholders } from '#/config/copy/copyLookup';
import { useConfig } from '#/config/staticConfig/ConfigContext';
import { dollarFormatter } from '#/store/maths/money';

/** What the region charges for each bet, as operations have worded it. Amounts are in dollars. */
export function useBetFeesConfig() {
  const { betFees } = useConfig().config.static ?? {};
  return {
    getFeeAppliesText: (fee: number) =>
      betFees?.feeAppliesText && fillPlaceholders(betFees.feeAppliesText, { feeAmount: dollarFormatter(fee) }),
    /** The total is what the customer is charged. */
    getTotalWithFeeText(total: number, fee: number) {
      const amounts = { totalAmount: dollarFormatter(total), feeAmount: dollarFormatter(fee) };
      return betFees?.totalWithFee && fillPlaceholders(betFees.totalWithFee, amounts);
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
