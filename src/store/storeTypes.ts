import type { ThunkAction, ThunkDispatch, UnknownAction } from '@reduxjs/toolkit';
import type { Observable } from 'rxjs';
import type { Dependencies } from '#/app/dependencies';
import type { RootState } from '#/app/store/rootReducer';

export type { RootState };
export type AppDispatch = ThunkDispatch<RootState, Dependencies, UnknownAction>;
export type AppThunk<Result = void> = ThunkAction<Result, RootState, Dependencies, UnknownAction>;

export interface AppStore {
  getState(): RootState;
  dispatch: AppDispatch;
  subscribe(listener: () => void): () => void;
  /** Every action of that type, after the reducers have applied it. */
  observe<Action extends UnknownAction = UnknownAction>(actionType: string): Observable<Action>;
  /** The selected value now and after each later dispatch. */
  observe<Selected>(selector: (state: RootState) => Selected): Observable<Selected>;
}
