import { createContext } from 'react';
import { ModuleNames } from '#/analytics/catalogue/vocabulary';

/** The part of a page that the cards stand in, as analytics calls it. */
export const ParlaysModule = createContext<string>(ModuleNames.HOMEPAGE);
