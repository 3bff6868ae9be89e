import { Activity, type ReactNode, useState } from 'react';

interface KeptViewsProps {
  /** The view in front; each comes into being when it is first opened. */
  selectedId: string;
  draw(id: string): ReactNode;
}

/**
 * Views that take turns in one place. Who comes back to one finds it as it was, down to where it was scrolled to;
 * meanwhile it asks for nothing.
 */
export function KeptViews({ selectedId, draw }: KeptViewsProps) {
  const [opened, setOpened] = useState([selectedId]);
  if (!opened.includes(selectedId)) setOpened([...opened, selectedId]);
  return opened.map((id) => (
    <Activity key={id} mode={id === selectedId ? 'visible' : 'hidden'}>
      {draw(id)}
    </Activity>
  ));
}
