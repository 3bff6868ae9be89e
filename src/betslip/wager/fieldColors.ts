/** The border tells at a glance what the field wants. */
export function getBorderColor(hasError: boolean, isFocused: boolean, isDisabled: boolean) {
  if (isDisabled) return 'disabled';
  if (hasError) return 'error';
  return isFocused ? 'primary' : 'default';
}

export function getTextColor(isDisabled: boolean, hasError = false, isFocused = false) {
  if (isDisabled) return 'disabledCopy';
  if (hasError) return 'error';
  return isFocused ? 'primary' : 'copy';
}
