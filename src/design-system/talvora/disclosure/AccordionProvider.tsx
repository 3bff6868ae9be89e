import { createContext, useContext, type ReactNode } from 'react';
import { useUncontrolled } from '../useUncontrolled';

interface AccordionState {
  isItemOpen: (id: string | undefined) => boolean;
  /** Asks to flip that item. */
  onItemToggle: (id: string | undefined) => void;
}

const AccordionContext = createContext<AccordionState>({ isItemOpen: () => false, onItemToggle: () => undefined });

interface SingleControl {
  multiple?: false;
  defaultOpen?: string | null;
  /** Given by a caller that keeps the open item itself; null is none. */
  open?: string | null;
  /** Gets the id of the item that is open now, or null. */
  onOpenChange?: (id: string | null) => void;
}

interface MultipleControl {
  /** Items open and close independently. */
  multiple: true;
  defaultOpen?: readonly string[];
  open?: readonly string[];
  /** Gets the ids of all items that are open now. */
  onOpenChange?: (ids: readonly string[]) => void;
}

export type AccordionControl = SingleControl | MultipleControl;

interface AccordionProviderProps {
  control: AccordionControl;
  children?: ReactNode;
}

const listOf = (id: string | null | undefined) => (id == null ? [] : [id]);

/** Both kinds of accordion as a list of open ids. */
function openIdsOf(control: AccordionControl) {
  if (control.multiple) {
    return { value: control.open, defaultValue: control.defaultOpen ?? [], onChange: control.onOpenChange };
  }
  const { open, defaultOpen, onOpenChange } = control;
  return {
    value: open === undefined ? undefined : listOf(open),
    defaultValue: listOf(defaultOpen),
    onChange: ([id]: readonly string[]) => onOpenChange?.(id ?? null),
  };
}

export function AccordionProvider({ control, children }: AccordionProviderProps) {
  const [openIds, setOpenIds] = useUncontrolled<readonly string[]>(openIdsOf(control));

  function onItemToggle(id: string | undefined) {
    if (id === undefined) return;
    const others = control.multiple ? openIds.filter((openId) => openId !== id) : [];
    setOpenIds(openIds.includes(id) ? others : [...others, id]);
  }
  const isItemOpen = (id: string | undefined) => id !== undefined && openIds.includes(id);
  return <AccordionContext value={{ isItemOpen, onItemToggle }}>{children}</AccordionContext>;
}

/** The state of the nearest accordion. */
export const useAccordion = () => useContext(AccordionContext);
