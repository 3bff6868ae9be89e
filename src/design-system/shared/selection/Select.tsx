/*
 * Shows the current choice as a button and, when pressed, puts an action sheet with the options
 * into the store's alert queue. The sheet is drawn elsewhere; it comes back to this code through
 * the `selectionPress` callback stored with the alert. That callback tells the caller first and
 * then sends either the "applied" or the "cancelled" analytics. The choice itself stays with the
 * caller, who passes the new id and title in.
 */
import { alertActions, type DialogButton, DialogContentStyle } from '#/navigation/model/alertSlice';
import { GeneralDialogConstants } from '#/navigation/model/DialogConstants';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { DisplaySize, useDisplaySize } from '../../sportsbook/display/displaySize';
import { Icon } from '../../sportsbook/icons/Icon';
import type { IconName } from '../../sportsbook/icons/iconSets';
import { Touchable, type TouchableProps } from '../../sportsbook/press/Touchable';
import { Text, type TextProps } from '../../sportsbook/text/Text';

interface SelectProps {
  title?: string;
  message?: string;
  options: readonly Pick<DialogButton, 'id' | 'text'>[];
  /** Gets the id of the chosen option, "close" for the cancel option. */
  selectionPress: (id: string) => void;
  activeOptionId?: string;
  /**
   * Drawn as it is given and not looked up by `activeOptionId`, which only tells the sheet its
   * default button. The caller has to change the two together.
   */
  activeOptionTitle?: string;
  /** Says what is chosen here, where there is room for it. */
  icon?: IconName;
  /**
   * Only "none" leaves the cancel option out; with the other values, or with nothing given, it is
   * added after the options.
   */
  cancelOption?: 'native' | 'all' | 'none';
  textStyleProps?: TextProps;
  toggleButtonStyleProps?: TouchableProps;
  arrowSize?: number;
  disabled?: boolean;
  openAnalytic?: () => void;
  selectionAppliedAnalytic?: (id: string) => void;
  selectionCancelledAnalytic?: () => void;
}

/**
 * Reserved: an option of the caller's with this id would be counted as a cancel.
 */
const CANCEL_ID = 'close';

/** Shows the current choice; a press opens the others in an action sheet. */
export function Select({
  title,
  message,
  options,
  selectionPress,
  activeOptionId,
  activeOptionTitle,
  icon,
  cancelOption,
  textStyleProps,
  toggleButtonStyleProps,
  arrowSize = 16,
  disabled = false,
  openAnalytic,
  selectionAppliedAnalytic,
  selectionCancelledAnalytic,
}: SelectProps) {
  const dispatch = useStoreDispatch();
  const hasRoomForIcon = useDisplaySize() === DisplaySize.LARGE;
  const color = disabled ? 'disabledCopy' : 'link';

  // A cancel reaches `selectionPress` too, so the caller must expect "close" there besides the ids
  // of its own options.
  function select(id: string) {
    selectionPress(id);
    if (id === CANCEL_ID) selectionCancelledAnalytic?.();
    else selectionAppliedAnalytic?.(id);
  }

  function open() {
    const cancel = { id: CANCEL_ID, text: QVLocalisedString('select.optionLabels.cancel') };
    dispatch(
      alertActions.showAlert({
        id: GeneralDialogConstants.DIALOG_ID_SELECT_LIST,
        contentStyle: DialogContentStyle.ActionSheet,
        title,
        message,
        buttons: cancelOption === 'none' ? [...options] : [...options, cancel],
        defaultButtonId: activeOptionId,
        defaultValue: { shouldShow: true },
        selectionPress: select,
      }),
    );
    openAnalytic?.();
  }

  // The caller's button props come after the defaults and can replace them, the role and gap for
  // instance. `disabled` and `onInteraction` come later still, so they can't be replaced that way.
  return (
    <Touchable
      direction="row"
      alignChildren="center"
      gap="smaller"
      hitSlop={12}
      accessibilityRole="button"
      accessibilityState={{ disabled }}
      {...toggleButtonStyleProps}
      disabled={disabled}
      onInteraction={open}
    >
      {icon && hasRoomForIcon && <Icon name={icon} size={18} fill={color} />}
      <Text fontSize="default" color={color} {...textStyleProps}>
        {activeOptionTitle}
      </Text>
      <Icon name="arrowDown" size={arrowSize} fill={color} />
    </Touchable>
  );
}
