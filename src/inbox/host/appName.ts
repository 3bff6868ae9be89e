/** The maker's apps that show the inbox. Analytics tell them apart by these names. */
export const AppName = {
  SB_V1: 'SB-V1',
  SB_V2: 'SB-V2',
  QV_CASINO: 'QV-CASINO',
  PZ_CASINO: 'PZ-CASINO',
  AQ_CASINO: 'AQ-CASINO',
  QV_DFS: 'QV-DFS',
} as const;
export type AppName = (typeof AppName)[keyof typeof AppName];
