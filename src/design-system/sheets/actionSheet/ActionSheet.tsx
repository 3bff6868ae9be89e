/*
 * Builds a dialog's content in two steps: the configuration gives a function, and the host of the
 * dialogs calls that with its theme, state and dispatch. Whether the sheet is visible lives in the
 * host's state, while the dialog itself ends through `clearAlert`. A choice clears the dialog,
 * reports the id and then hides the sheet. A tap on the space above only hides it, and the modal
 * clears the dialog after it has closed.
 */
import type { EdgeInsets } from 'react-native-safe-area-context';
import type { SportsbookTheme } from '#/config/theme/sportsbook/sportsbookTheme';
import type { DialogButton, DialogConfig } from '#/navigation/model/alertSlice';
import { Icon } from '../../sportsbook/icons/Icon';
import { Column } from '../../sportsbook/layout/Column';
import { Row } from '../../sportsbook/layout/Row';
import { ScrollView } from '../../sportsbook/lists/ScrollView';
import { Touchable } from '../../sportsbook/press/Touchable';
import { Text } from '../../sportsbook/text/Text';
import { HiddenTouchArea } from '../../accessibility/HiddenTouchArea';
import { Modal } from '../modal/Modal';

/** What the host of the dialogs hands to their content, as far as an action sheet needs it. */
interface ActionSheetContext {
  dialogDispatch: { clearAlert(): void };
  theme: SportsbookTheme;
  safeArea: Pick<EdgeInsets, 'bottom'>;
  /**
   * Without `shouldShow` the sheet stays hidden, so whoever opens the dialog has to set it in the
   * default value.
   */
  state: { shouldShow?: boolean };
  setState(state: { shouldShow: boolean }): void;
}

/**
 * The button with this id gets a divider above it and a cross before its text.
 */
const CANCEL_ID = 'negative';

interface OptionProps {
  button: DialogButton;
  isCurrent: boolean;
  iconSize: number;
  onSelect: () => void;
}

/**
 * `title` is what a screen reader says for the button; it falls back to the visible text.
 */
function Option({ button: { id, text, title = text }, isCurrent, iconSize, onSelect }: OptionProps) {
  const isCancel = id === CANCEL_ID;
  return (
    <>
      {isCancel && <Column width="100%" height={1} backgroundColor="rowDivider" />}
      <Touchable
        direction="row"
        alignChildren="center"
        gap="siblingSpace"
        width="100%"
        minHeight={48}
        paddingX="screenEdge"
        paddingY="siblingSpace"
        accessibilityRole="button"
        accessibilityLabel={title}
        accessibilityState={{ selected: isCurrent }}
        onInteraction={onSelect}
      >
        {isCancel && <Icon name="cross" size={iconSize} fill="copy" />}
        <Text fill fontSize="subheading" fontVariation="bold">
          {text}
        </Text>
        {isCurrent && <Icon name="tick" size={iconSize} fill="link" />}
      </Touchable>
    </>
  );
}

/** A dialog's choices in a list that rises from the bottom of the screen. */
export const ActionSheet =
  ({ id, title, message, buttons = [], defaultButtonId, selectionPress }: DialogConfig) =>
  ({ dialogDispatch, theme, safeArea, state, setState }: ActionSheetContext) => {
    // Spreads the old state first, so that other values kept there by the host outlast the change.
    const hide = () => setState({ ...state, shouldShow: false });
    // Also runs after the modal has closed, so one choice can call it twice.
    const clear = () => dialogDispatch.clearAlert();
    // The order matters to callers: by the time they hear of the choice, the dialog has already
    // been cleared.
    const select = (buttonId: string) => {
      clear();
      selectionPress?.(buttonId);
      hide();
    };
    // `flexGrow` lets the content fill the screen, and the growing row takes up what the list
    // leaves, which keeps the list at the bottom. When the list is long, the row's minimum height
    // still leaves a strip above it to tap.
    return (
      <Modal key={id} isVisible={state.shouldShow ?? false} onAfterClose={clear} onTapOutside={clear}>
        <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
          <Row grow minHeight={theme.spacing.larger}>
            <HiddenTouchArea onPress={hide} />
          </Row>
          <Column
            backgroundColor="content"
            borderTopRadius="bottomSheet"
            paddingTop="siblingSpace"
            paddingBottom={safeArea.bottom}
          >
            {(title || message) && (
              <Column paddingX="screenEdge" paddingY="siblingSpace" gap="smaller">
                {title && (
                  <Text fontVariation="bold" color="heading" accessibilityRole="header">
                    {title}
                  </Text>
                )}
                {message && <Text>{message}</Text>}
              </Column>
            )}
            {buttons.map((button) => (
              <Option
                key={button.id}
                button={button}
                isCurrent={button.id === defaultButtonId}
                iconSize={theme.spacing.large}
                onSelect={() => select(button.id)}
              />
            ))}
          </Column>
        </ScrollView>
      </Modal>
    );
  };
