import type { ComponentType } from 'react';

/** What each module `*.kit.tsx` in this folder exports as its default: the components of one kit, at work. */
export interface GalleryKit {
  title: string;
  /** By heading. */
  sections: Readonly<Record<string, ComponentType>>;
}
