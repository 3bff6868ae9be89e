import type { RootState } from '#/store/storeTypes';

/** In the bet builder's betslip that is in use. */
export const getSelectedChoicesCount = ({ obp }: RootState) => obp.selectedChoices[obp.storeKey ?? '']?.length ?? 0;
