import type { DialogButton } from '#/navigation/model/alertSlice';

/** Of one option in a list on a web page. */
export interface OptionProps {
  button: DialogButton;
  onSelect?: (button: DialogButton) => void;
  /** Called with the option's id when the pointer or the focus comes, without one when it goes. */
  onHoverOver: (buttonId?: string) => void;
  hoverId?: string;
  /** Of the current choice. */
  defaultDialogID?: string;
}

/** The option lights up while the pointer or the focus is on it. */
export function hoverPropsOf({ button: { id }, hoverId, onHoverOver }: OptionProps) {
  const enter = () => onHoverOver(id);
  const leave = () => onHoverOver();
  return {
    backgroundColor: hoverId === id ? ('primary' as const) : ('content' as const),
    onMouseOver: enter,
    onFocus: enter,
    onMouseOut: leave,
    onBlur: leave,
  };
}
