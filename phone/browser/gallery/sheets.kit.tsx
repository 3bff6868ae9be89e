/*
 * Opens the app's dialogs and sheets from buttons and shows their headers and options in place.
 * Three ways of opening appear side by side: Modals decides by a state value, ChoiceList passes a
 * state object into a drawing function, and PlatformSheets calls present and dismiss on refs.
 * WebOptions and Headers need no opening and draw their parts straight away.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { ActionSheet } from '#/design-system/sheets/actionSheet/ActionSheet';
import { QuickLinkOption } from '#/navigation/quickLinks/QuickLinkOption';
import { TouchableOption } from '#/design-system/sheets/actionSheet/TouchableOption';
import {
  type BottomSheetHandle,
  QVBottomSheetModal,
  QVBottomSheetModalProvider,
  QVInternalBottomSheetModal,
  QVMaxHeightBottomSheetModal,
} from '#/design-system/sheets/bottomSheet';
import { SheetBackdrop } from '#/design-system/sheets/bottomSheet/SheetBackdrop';
import { BottomSheetModal } from '#/design-system/sheets/modal/BottomSheetModal';
import { Modal } from '#/design-system/sheets/modal/Modal';
import { ModalBackButton } from '#/design-system/sheets/modal/ModalBackButton';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { TextInput } from '#/design-system/sportsbook/inputs/TextInput';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { GalleryKit } from './galleryTypes.ts';

/**
 * Shared by the action sheet, which gets the full list, and by WebOptions, which takes the first
 * two. Keep 'all' and 'football' in front, since the default and the starting hover there refer to
 * them.
 */
const options = [
  { id: 'all', text: 'All sports' },
  { id: 'football', text: 'Football' },
  { id: 'basketball', text: 'Basketball' },
  { id: 'negative', text: 'Cancel' },
];

/**
 * Common content of both modals. It doesn't know which one it stands in and only calls onClose, so
 * the owner of the state does the closing.
 */
const Explanation = ({ onClose }: { onClose: () => void }) => (
  <Column backgroundColor="modal" padding="base" gap="siblingSpace">
    <Text fontSize="subheading" fontVariation="bold" color="heading">
      Saved bets
    </Text>
    <Text>A saved bet keeps its selections until the first event starts. Prices may change before you place it.</Text>
    <TextInput placeholder="Name of the bet" />
    <Button text="Got it" onInteraction={onClose} marginX={0} />
  </Column>
);

function Modals() {
  // One value for both modals, so opening one closes the other and they can't be up together.
  // Undefined means that neither is shown.
  const [shown, setShown] = useState<'dialog' | 'sheet'>();
  // Used for a tap outside and for the button in the content, so both ways out end in the same
  // state.
  const close = () => setShown(undefined);
  return (
    <Column>
      <Button type="secondary" text="Modal" onInteraction={() => setShown('dialog')} />
      <Button type="secondary" text="Bottom-sheet modal" onInteraction={() => setShown('sheet')} />
      <Modal fullWidth={false} touchableWithoutFeedback isVisible={shown === 'dialog'} onTapOutside={close}>
        <Explanation onClose={close} />
      </Modal>
      <BottomSheetModal contentStyles={styles.sheet} isVisible={shown === 'sheet'} onTapOutside={close}>
        <Explanation onClose={close} />
      </BottomSheetModal>
    </Column>
  );
}

/**
 * ActionSheet is called as a function, not rendered as an element: it takes the fixed settings and
 * returns the function that draws. Any hook inside either call would count as a hook of
 * ChoiceList, so keep both calls unconditional and in this order.
 */
function ChoiceList() {
  const theme = useStyleTheme();
  // The setter replaces the whole object and doesn't merge, so a field added to this state would
  // be lost when the button sets shouldShow. The sheet receives the setter too, because hiding it
  // again is not done by any code here.
  const [state, setState] = useState<{ shouldShow?: boolean }>({});
  const draw = ActionSheet({
    id: 'gallery',
    contentStyle: 'ActionSheet',
    title: 'Show bets on',
    message: 'The list keeps your choice.',
    buttons: options,
  });
  // The drawing function gets by hand what it needs from its surroundings: the theme, the state
  // pair, a bottom inset of 0 and a dispatch whose clearAlert does nothing.
  return (
    <Column>
      <Button type="secondary" text="Action sheet" onInteraction={() => setState({ shouldShow: true })} />
      {draw({ theme, state, setState, safeArea: { bottom: 0 }, dialogDispatch: { clearAlert: () => undefined } })}
    </Column>
  );
}

function WebOptions() {
  // Starts on 'football' so that one row shows its hover look before a pointer comes near. The
  // rows share this id, which means at most one of them is hovered at a time.
  const [hoverId, setHoverId] = useState<string | undefined>('football');
  const common = { hoverId, onHoverOver: setHoverId, defaultDialogID: 'all' };
  return (
    <Column>
      {options.slice(0, 2).map((button) => (
        <TouchableOption key={button.id} button={button} {...common} />
      ))}
      <QuickLinkOption button={{ id: 'help', text: 'Help' }} {...common} />
    </Column>
  );
}

const Header = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <ModalHeader
    title={title}
    backgroundColor="transparent"
    closeButtonText="modal.closeButton.title"
    closeButtonAction={onClose}
  />
);

/**
 * The first two sheets stand inside the provider and the third outside it, as it brings its own
 * host. Moving one of the first two out of the provider would take away the host they rely on.
 */
function PlatformSheets() {
  // Refs and not state: opening a sheet doesn't render this component again. The optional calls
  // make a press do nothing while a sheet isn't mounted.
  const details = useRef<BottomSheetHandle>(null);
  const filter = useRef<BottomSheetHandle>(null);
  const own = useRef<BottomSheetHandle>(null);
  return (
    <Column height={420} backgroundColor="neutral">
      <QVBottomSheetModalProvider>
        <Button type="secondary" text="Details" onInteraction={() => details.current?.present()} />
        <Button type="secondary" text="Long list" onInteraction={() => filter.current?.present()} />
        <Button type="secondary" text="With its own host" onInteraction={() => own.current?.present()} />
        <QVBottomSheetModal
          bottomSheetModalRef={details}
          enableDynamicSizing
          backdropComponent={SheetBackdrop}
          handleComponent={() => <Header title="Balance" onClose={() => details.current?.dismiss()} />}
          onDismiss={() => details.current?.dismiss()}
        >
          <Column padding="screenEdge">
            <Text>Your balance is made of cash and bonus bets.</Text>
          </Column>
        </QVBottomSheetModal>
        <QVMaxHeightBottomSheetModal bottomSheetModalRef={filter} maxHeight={300} showHandle>
          <Column paddingX="screenEdge">
            {Array.from({ length: 20 }, (_, index) => (
              <Text key={index} paddingY="siblingSpace">{`Player ${index + 1}`}</Text>
            ))}
          </Column>
        </QVMaxHeightBottomSheetModal>
      </QVBottomSheetModalProvider>
      <QVInternalBottomSheetModal bottomSheetModalRef={own}>
        <Column padding="screenEdge">
          <Text>The screen behind stays in use.</Text>
        </Column>
      </QVInternalBottomSheetModal>
    </Column>
  );
}

/**
 * Stands in for the close handlers of the headers below, which are on show and have nothing to
 * close.
 */
const nothing = () => undefined;

/**
 * The cases differ in what has to fit: a short title, one that wraps, centred text with a worded
 * button, custom children with a back button, and light text on a tinted ground. The last sits in
 * a coloured column because its own background is transparent.
 */
function Headers() {
  return (
    <Column gap="siblingSpace">
      <ModalHeader title="Box Score" closeButtonAction={nothing} />
      <ModalHeader title="A competition with a name so long that it needs a second line" closeButtonAction={nothing} />
      <ModalHeader
        alignHeader="center"
        title="Edit Selections"
        closeButtonText="modal.doneButton.title"
        closeButtonAction={nothing}
      />
      <ModalHeader
        title="How it works"
        showDivider={false}
        closeButtonText="modal.closeButton.title"
        closeButtonAction={nothing}
      >
        <Text fill textAlign="center" fontVariation="bold">
          How it works
        </Text>
        <ModalBackButton absolute left={16} />
      </ModalHeader>
      <Column backgroundColor="primaryAccent">
        <ModalHeader
          title="On a tinted screen"
          backgroundColor="transparent"
          fontColor="cardTitleDarkBackground"
          closeButtonAction={nothing}
        />
      </Column>
    </Column>
  );
}

/**
 * Without overflow 'hidden' the square background of Explanation would paint over the rounded
 * corners. The constant may stand below Modals because it is read only when that renders, after
 * the module has loaded.
 */
const styles = StyleSheet.create({ sheet: { borderTopLeftRadius: 16, borderTopRightRadius: 16, overflow: 'hidden' } });

/**
 * Sections are given as components without props. Modals uses the shorthand, so renaming the
 * function would also rename its heading.
 */
export default {
  title: 'Sheets',
  sections: {
    Modals,
    'Action sheet': ChoiceList,
    'Modal headers': Headers,
    'Sheets with a handle': PlatformSheets,
    'Options on a web page': WebOptions,
  },
} satisfies GalleryKit;
