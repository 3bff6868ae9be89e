/** A yes or no that can return to how it began. While it is switched off it holds nothing. */
export function createUMLoginTracker(isOn: boolean, initialValue = true) {
  let value = initialValue;
  return {
    get: () => (isOn ? value : undefined),
    set(newValue: boolean) {
      if (isOn) value = newValue;
    },
    reset() {
      if (isOn) value = initialValue;
    },
  };
}
