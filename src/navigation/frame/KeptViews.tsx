import { Activity, type ReactNode, useState } from 'react';

interface KeptViewsProps<Id extends string> {
  /** The view in front; each comes into being when it is first opened. */
  selectedId: Id;
  draw(id: Id): ReactNode;
}

/**
 * Views that take turns in one place. Who comes back to one finds it as it was, down to where it was scrolled to;
 * meanwhile it asks for nothing.
 */
export function KeptViews<Id extends string>({ selectedId, draw }: KeptViewsProps<Id>) {
  const [opened, setOpened] = useState([selectedId]);
  if (!opened.includes(selectedId)) setOpened([...opened, selectedId]);
  return opened.map((id) => (
    <Activity key={id} mode={id === selectedId ? 'visible' : 'hidden'}>
      {draw(id)}
    </Activity>
  ));
}
