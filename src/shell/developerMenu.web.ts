import { nativeModule } from './bridge/nativeModule';

interface DeveloperMenu {
  addItem(title: string, onChosen: () => void): void;
}

/** A browser has none of the app's; a shell that is drawn in one may bring its own. */
export const addDeveloperMenuItem = (title: string, onChosen: () => void) =>
  nativeModule<DeveloperMenu>('DeveloperMenu')?.addItem(title, onChosen);
