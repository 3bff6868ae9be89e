/** How far a screen's content stays clear of its bottom edge. */
export function getBottomPadding(
  isOff: boolean,
  includeKeyboardPadding: boolean,
  keyboardHeight: number,
  basePadding: number,
  bottomSafeAreaInset = 0,
): number {
  if (isOff) return 0;
  const isAboveKeyboard = includeKeyboardPadding && keyboardHeight > 0;
  return isAboveKeyboard ? basePadding + keyboardHeight - bottomSafeAreaInset : basePadding;
}
