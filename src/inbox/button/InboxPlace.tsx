import { Box } from '#/design-system/sportsbook/layout/Box';

export const BUTTON_SIZE = 28;

/** Keeps the button's place in a header until its code is there. */
export const InboxPlace = () => <Box width={BUTTON_SIZE} />;
