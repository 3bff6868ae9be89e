/*
 * The app's typed dispatch for components, so that thunks type-check too.
 */
import { useDispatch } from 'react-redux';
import type { AppDispatch } from './storeTypes';

export const useStoreDispatch = useDispatch.withTypes<AppDispatch>();
