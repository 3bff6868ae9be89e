/** A check that fails has already shown the customer the way: to the log-in, a dialog or a deposit. */
export interface CheckResult {
  passed: boolean;
}

export const passed: CheckResult = { passed: true };
export const failed: CheckResult = { passed: false };
