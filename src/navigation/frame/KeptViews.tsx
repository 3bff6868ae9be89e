import { type ReactNode, useState } from 'react';
import { KeptView } from '#/design-system/layers/KeptView';

interface KeptViewsProps<Id extends string> {
  /** The view in front; each comes into being when it is first opened. */
  selectedId: Id;
  draw(id: Id): ReactNode;
}

/** Views that take turns in one place. */
export function KeptViews<Id extends string>({ selectedId, draw }: KeptViewsProps<Id>) {
  const [opened, setOpened] = useState([selectedId]);
  if (!opened.includes(selectedId)) setOpened([...opened, selectedId]);
  return opened.map((id) => (
    <KeptView key={id} isShown={id === selectedId}>
      {draw(id)}
    </KeptView>
  ));
}
