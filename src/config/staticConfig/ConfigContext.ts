/*
 * Shares the region's configuration through React context; without a provider above, readers get
 * an empty `config`.
 */
import { createContext, useContext } from 'react';
import type { ConfigContextValue } from './staticConfigTypes';

export const ConfigContext = createContext<ConfigContextValue>({ config: {} });

/** The region's static configuration. */
export const useConfig = () => useContext(ConfigContext);
