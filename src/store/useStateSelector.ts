import { useSelector } from 'react-redux';
import type { RootState } from './storeTypes';

/** The selected value; the component draws again when it changes. */
export const useStateSelector = useSelector.withTypes<RootState>();
