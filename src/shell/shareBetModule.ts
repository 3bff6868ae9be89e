import { nativeModule } from './bridge/nativeModule';

interface ShareBetModule {
  copyBetPreviewImage(betPreview: string, themeMode: string): Promise<void>;
}

/** Puts the picture of a bet on the clipboard. Fails on a shell that can't. */
export async function copyBetPreviewImage(betPreview: string, themeMode: string): Promise<void> {
  const module = nativeModule<ShareBetModule>('ShareBetModule');
  if (!module) throw new Error('This shell draws no pictures of bets');
  await module.copyBetPreviewImage(betPreview, themeMode);
}
