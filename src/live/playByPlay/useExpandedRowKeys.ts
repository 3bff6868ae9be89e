import { useState } from 'react';
import type { PlayByPlayDocument } from '#/services/documents/live/playByPlay';

/** The open sections. The first document that names any opens them; from then on only the customer does. */
export function useExpandedRowKeys(document: PlayByPlayDocument | undefined) {
  const [openKeys, setOpenKeys] = useState<readonly string[]>([]);
  const [isSeeded, setIsSeeded] = useState(false);
  const defaults = document?.defaultExpandedKeys;
  if (defaults && !isSeeded) {
    setIsSeeded(true);
    if (openKeys.length === 0) setOpenKeys(defaults);
  }
  return [openKeys, setOpenKeys] as const;
}
