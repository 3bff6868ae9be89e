import { findNodeHandle } from 'react-native';

/** The number by which the shell knows a view that it draws. */
export const viewTagOf = (view: Parameters<typeof findNodeHandle>[0]): number | undefined =>
  findNodeHandle(view) ?? undefined;
