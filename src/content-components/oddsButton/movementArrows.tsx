/*
 * Gives each odds arrow a fixed default colour; the props are spread after it, so a caller's own
 * colour wins.
 */
import type { DrawingProps } from '#/design-system/talvora/icon/drawing';
import { ArrowsOddsDecrease, ArrowsOddsIncrease } from '#/design-system/talvora/icon/generalIcons';

/** Green and red in every theme. */
export const ArrowIncrease = (props: DrawingProps) => <ArrowsOddsIncrease color="#00732C" {...props} />;
export const ArrowDecrease = (props: DrawingProps) => <ArrowsOddsDecrease color="#C8002B" {...props} />;
