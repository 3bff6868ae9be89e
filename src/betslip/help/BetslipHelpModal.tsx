import { Fragment, type ReactElement, type ReactNode } from 'react';
import { BottomSheetModal } from '#/design-system/sheets/modal/BottomSheetModal';
import { SheetPanel } from '#/design-system/sheets/modal/SheetPanel';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { CloseButton } from '#/design-system/sportsbook/buttons/CloseButton';
import { fullWidthButton } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Text } from '#/design-system/sportsbook/text/Text';

export interface HelpCopy {
  header: string;
  subtitle?: string;
  /** One text for each paragraph. */
  body: readonly string[];
}

interface BetslipHelpModalProps {
  isVisible: boolean;
  copy: HelpCopy;
  /** The customer leaves: with the first button, the cross, "back", a pull or a tap above. */
  onDismiss: () => void;
  renderBodyItem?: (text: string) => ReactElement;
  /** Without a text of its own it says that the customer has understood. */
  primaryButtonText?: string;
  secondaryButtonText?: string;
  onSecondaryButtonPress?: () => void;
  /** A picture above the texts. */
  children?: ReactNode;
}

const toParagraph = (text: string) => <Text lineHeight="large">{text}</Text>;

/** Explains something on the betslip, in a sheet over it. */
export function BetslipHelpModal({
  isVisible,
  copy,
  onDismiss,
  renderBodyItem = toParagraph,
  primaryButtonText = QVLocalisedString('generosity.rewardHelpModal.primaryButtonCopy'),
  secondaryButtonText,
  onSecondaryButtonPress,
  children,
}: BetslipHelpModalProps) {
  return (
    <BottomSheetModal isVisible={isVisible} fullWidth onTapOutside={onDismiss}>
      <SheetPanel>
        <ScrollView style={{ flexGrow: 0, flexShrink: 1 }}>
          <Column padding="screenEdge" paddingTop="large" gap="base">
            {children ? <Column alignChildren="center">{children}</Column> : null}
            <Text fontSize="title" fontVariation="bold" color="heading" accessibilityRole="header" paddingRight={36}>
              {copy.header}
            </Text>
            {copy.subtitle ? <Text fontVariation="bold">{copy.subtitle}</Text> : null}
            {copy.body.map((text) => (
              <Fragment key={text}>{renderBodyItem(text)}</Fragment>
            ))}
          </Column>
        </ScrollView>
        <Column paddingX="screenEdge" paddingBottom="screenEdge" gap="small">
          <Button {...fullWidthButton} type="primary" text={primaryButtonText} onInteraction={onDismiss} />
          {secondaryButtonText && onSecondaryButtonPress ? (
            <Button
              {...fullWidthButton}
              type="secondary"
              text={secondaryButtonText}
              onInteraction={onSecondaryButtonPress}
            />
          ) : null}
        </Column>
        <CloseButton absolute top="siblingSpace" right="siblingSpace" onInteraction={onDismiss} />
      </SheetPanel>
    </BottomSheetModal>
  );
}
