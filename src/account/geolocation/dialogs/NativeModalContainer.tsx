/*
 * Lays out a dialog from top to bottom as a coloured strip, a scrolling area for the children and
 * a footer with the buttons. The scrolling area takes the height that the other two leave, so the
 * footer stays in place however long the content is. The buttons come from the dialog's
 * configuration and are drawn by buttonRenderer.
 */
import type { ReactNode } from 'react';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import type { DialogConfig } from '#/navigation/model/alertSlice';
import { buttonRenderer } from '#/navigation/dialogs/buttonRenderer';

interface NativeModalContainerProps {
  /**
   * Nothing else of the dialog is read here, so its texts have to come in as children.
   */
  dialog: Pick<DialogConfig, 'id' | 'buttons'>;
  /** The customer can't mend the cause: no button to try again. */
  isNotRetriable?: boolean;
  children: ReactNode;
}

/** A full screen on the brand's ground that scrolls over the dialog's buttons. */
export function NativeModalContainer({ dialog, isNotRetriable, children }: NativeModalContainerProps) {
  const { colors } = useStyleTheme();
  // The top inset is both the height of the strip and the offset of the shield picture; the bottom
  // one pads the footer below its buttons.
  const { top, bottom } = useSafeInsets();
  return (
    <Column fill width="100%">
      <Column height={top} backgroundColor="primaryAccent" />
      <ScrollView style={{ flex: 1, backgroundColor: colors.primaryAccent }}>
        <Column absolute top={top} right={0}>
          <Icon name="partOfShieldNative" />
        </Column>
        <Column minHeight={566} paddingX="screenEdge" paddingY="large">
          {children}
        </Column>
      </ScrollView>
      <Column
        paddingBottom={bottom}
        backgroundColor="primaryAccent"
        borderTopWidth={1}
        borderTopColor="shadowBackground"
        shadow={{ orientation: 'up', blur: 3 }}
      >
        <Column paddingX="screenEdge" paddingY="base" gap="siblingSpace">
          {buttonRenderer(dialog.id, dialog.buttons, true, isNotRetriable)}
        </Column>
      </Column>
    </Column>
  );
}
