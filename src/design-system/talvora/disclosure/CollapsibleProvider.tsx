import { createContext, useContext, useId, type ReactNode } from 'react';
import { useUncontrolled } from '../useUncontrolled';

interface CollapsibleState {
  isOpen: boolean;
  /** The trigger doesn't react. */
  disabled: boolean;
  /** Asks to flip the open state. */
  toggle: () => void;
  /** One for each collapsible. */
  uid: string;
}

const CollapsibleContext = createContext<CollapsibleState>({
  isOpen: false,
  disabled: true,
  toggle: () => undefined,
  uid: '',
});

export interface CollapsibleControl {
  defaultOpen?: boolean;
  /** Given by a caller that keeps the open state itself. */
  open?: boolean;
  /** Gets the state that a press asks for. */
  onOpenChange?: (isOpen: boolean) => void;
  disabled?: boolean;
}

interface CollapsibleProviderProps extends CollapsibleControl {
  children?: ReactNode;
}

export function CollapsibleProvider({
  defaultOpen = false,
  open,
  onOpenChange,
  disabled = false,
  children,
}: CollapsibleProviderProps) {
  const uid = useId();
  const [isOpen, setIsOpen] = useUncontrolled({ value: open, defaultValue: defaultOpen, onChange: onOpenChange });
  return (
    <CollapsibleContext value={{ isOpen, disabled, toggle: () => setIsOpen(!isOpen), uid }}>
      {children}
    </CollapsibleContext>
  );
}

/** The state of the nearest collapsible. */
export const useCollapsible = () => useContext(CollapsibleContext);
