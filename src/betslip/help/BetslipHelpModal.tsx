/*
 * Shows a help text in a bottom sheet, with the texts in a scrolling part and the buttons fixed
 * below it. The caller holds the visibility, so the ways out only call onDismiss and rely on
 * isVisible turning false. The way to the guide takes two steps: the press notes the wish in a ref
 * and dismisses, and the guide opens from onAfterClose.
 */
import { Fragment, type ReactElement, type ReactNode, useRef } from 'react';
import { BottomSheetModal } from '#/design-system/sheets/modal/BottomSheetModal';
import { SheetPanel } from '#/design-system/sheets/modal/SheetPanel';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { fullWidthButton } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { CloseButton } from '#/design-system/sportsbook/buttons/CloseButton';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useOpenAddress } from '#/navigation/links/useOpenAddress';
import { getQuickLinkDetails } from '#/navigation/quickLinks/getQuickLinkDetails';
import { QuickLinkKind } from '#/navigation/quickLinks/quickLinkRecord';
import { LinkType } from '#/store/static/linkTypes';

/** Explains all kinds of bets. */
function useOpenBettingGuide() {
  const openAddress = useOpenAddress();
  return () => {
    const title = QVLocalisedString('betSlipContainer.betslipInfoModal.screenTitle');
    const link = getQuickLinkDetails({ linkType: LinkType.ViewFullBettingGuide, title });
    // Without a link, or with one of another kind, the guide button just closes the sheet.
    if (link?.kind === QuickLinkKind.HYPERLINK) openAddress(link.details.href, title);
  };
}

/**
 * The body texts double as React keys in the sheet, so they have to differ from one another.
 */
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
  /**
   * Left out, each text becomes a plain paragraph.
   */
  renderBodyItem?: (text: string) => ReactElement;
  /** Of the button that leads to the guide to all bets. */
  guideButtonText?: string;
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
  guideButtonText,
  children,
}: BetslipHelpModalProps) {
  const openBettingGuide = useOpenBettingGuide();
  // A ref and not state: the wish has to last until the sheet has closed, needs no render, and
  // must be readable from whichever render's callback the sheet calls.
  const isGuideWanted = useRef(false);
  function leaveForGuide() {
    // Set before onDismiss, so that the wish is in place however soon the sheet reports its end.
    isGuideWanted.current = true;
    onDismiss();
  }
  // The sheet would lie over the guide until it has gone.
  function openWantedGuide() {
    // After an ordinary dismissal the ref is false and nothing opens. The reset keeps the next
    // ordinary dismissal from opening the guide again.
    if (isGuideWanted.current) openBettingGuide();
    isGuideWanted.current = false;
  }
  // The texts may shrink and scroll but not grow, so a short help text keeps the sheet low and a
  // long one leaves the buttons in view.
  return (
    <BottomSheetModal isVisible={isVisible} fullWidth onTapOutside={onDismiss} onAfterClose={openWantedGuide}>
      <SheetPanel>
        <ScrollView style={{ flexGrow: 0, flexShrink: 1 }}>
          <Column padding="screenEdge" paddingTop="large" gap="screenEdge">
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
          <Button
            {...fullWidthButton}
            text={QVLocalisedString('generosity.rewardHelpModal.primaryButtonCopy')}
            onInteraction={onDismiss}
          />
          {guideButtonText ? (
            <Button {...fullWidthButton} type="secondary" text={guideButtonText} onInteraction={leaveForGuide} />
          ) : null}
        </Column>
        <CloseButton absolute top="siblingSpace" right="siblingSpace" onInteraction={onDismiss} />
      </SheetPanel>
    </BottomSheetModal>
  );
}
