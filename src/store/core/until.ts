import { filter, firstValueFrom } from 'rxjs';
import type { AppStore, RootState } from '../storeTypes';

/** Resolves once the state is so; at once if it is. */
export const until = (store: Pick<AppStore, 'observe'>, isSo: (state: RootState) => boolean): Promise<boolean> =>
  firstValueFrom(store.observe(isSo).pipe(filter(Boolean)));
