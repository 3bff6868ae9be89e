let lastNumber = 0;

/** Never the same twice. */
export function generateNewModalId() {
  lastNumber += 1;
  return `modal-${lastNumber}`;
}
