/*
 * Lets headers draw parts of the inbox without importing them: the pieces are fetched by name
 * through getAppPart, and each is wrapped in the inbox's theme provider for the given app.
 */
import type { ComponentType, ReactNode } from 'react';
import { getAppPart } from '#/config/dependencies/appPart';

/** The apps that share the inbox. */
export const AppName = {
  SB_V1: 'SB-V1',
  SB_V2: 'SB-V2',
  QV_CASINO: 'QV-CASINO',
  PZ_CASINO: 'PZ-CASINO',
  AQ_CASINO: 'AQ-CASINO',
  QV_DFS: 'QV-DFS',
} as const;
/**
 * The union of the values, such as 'SB-V1', not of the keys.
 */
export type AppName = (typeof AppName)[keyof typeof AppName];

/**
 * What the part named 'brazeInboxPieces' has to supply for the two components below.
 */
export interface InboxPieces {
  BrazeInboxThemeProvider: ComponentType<{ appName: AppName; children: ReactNode }>;
  RefreshIconComponent: ComponentType;
  Text: ComponentType<{ children: ReactNode }>;
}

export function BrazeInboxRefreshIcon({ appName }: { appName: AppName }) {
  // As long as the part isn't there, the header shows nothing in this place.
  const pieces = getAppPart('brazeInboxPieces');
  if (!pieces) return null;
  const { BrazeInboxThemeProvider, RefreshIconComponent } = pieces;
  return (
    <BrazeInboxThemeProvider appName={appName}>
      <RefreshIconComponent />
    </BrazeInboxThemeProvider>
  );
}

export function BrazeInboxText({ appName, children }: { appName: AppName; children: ReactNode }) {
  const pieces = getAppPart('brazeInboxPieces');
  if (!pieces) return null;
  const { BrazeInboxThemeProvider, Text } = pieces;
  return (
    <BrazeInboxThemeProvider appName={appName}>
      <Text>{children}</Text>
    </BrazeInboxThemeProvider>
  );
}
