/*
 * Shows the sheet of a shared bet and connects each button with what it does. Buttons for other
 * apps dispatch `shareToTarget`, the copy buttons run the functions below, and the last one opens
 * the platform's dialog where there is one. Closing takes two steps: `close` reports it and turns
 * `isOpen` off, and the route is left once the sheet calls back through onAfterClose. The reports
 * made here draw on `bet`, which is the props without the address and the texts.
 */
import { useState } from 'react';
import { EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { BottomSheetModal } from '#/design-system/sheets/modal/BottomSheetModal';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { SheetPanel } from '#/design-system/sheets/modal/SheetPanel';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { useScreenRouteKey } from '#/navigation/router/screenRoute';
import { copyText } from '#/shell/device/clipboard';
import { copyBetPreviewImage } from '#/shell/shareBetModule';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { describeSharedBet, type SharedBetLink } from '../sharedBetLink';
import { ShareBetErrorReason, ShareMethod } from '../shareVocabulary';
import { hasShareDialog, useShareAddToBetslipUrl } from '../useShareAddToBetslipUrl';
import { BetPreview } from './BetPreview';
import { CopyIcon } from './CopyIcon';
import { ShareIcon } from './ShareIcon';
import { shareTargets } from './shareTargets';
import { shareToTarget } from './shareToTarget';

interface ShareSheetProps extends SharedBetLink {
  title: string;
  /** What the customer says with the link. */
  message: string;
  /** The text of a bet preview record. */
  betPreview?: string;
}

/** The ways to pass on a bet, on a screen of their own. */
export function ShareSheet({ title, message, betPreview, url, ...bet }: ShareSheetProps) {
  const { analytics, router } = useDependencies();
  // Tells closeScreen which screen is meant.
  const routeKey = useScreenRouteKey();
  const dispatch = useStoreDispatch();
  const { type: themeMode } = useStyleTheme();
  const shareAddToBetslipUrl = useShareAddToBetslipUrl();
  // Open from the first render, since opening the screen is what opens the sheet. Nothing turns it
  // on again: a closed sheet goes away with its route.
  const [isOpen, setIsOpen] = useState(true);

  // Serves a tap outside as well as the header's button. It leaves the route alone, so that the
  // sheet can finish closing first.
  function close() {
    analytics.log(EventNames.SOCIAL_SHARE_MODAL_CLOSED, describeSharedBet(bet));
    setIsOpen(false);
  }
  async function copyPreviewImage(preview: string) {
    // One record for the three reports of a copy, so that they can be matched; a failure only adds
    // its reason.
    const details = describeSharedBet(bet, ShareMethod.COPY_IMAGE);
    // Comes before the attempt: a copy that works gives "selected" and "shared", one that fails
    // gives "selected" and an error.
    analytics.log(EventNames.SOCIAL_SHARE_LINK_SELECTED, details);
    try {
      // The same mode that `BetPreview` hands to the shell for the picture on the sheet.
      await copyBetPreviewImage(preview, themeMode);
    } catch (error) {
      const errorReason = ShareBetErrorReason.IMAGE_NOT_COPIED;
      analytics.log(EventNames.SOCIAL_SHARE_LINK_SELECTED_ERROR, { ...details, errorReason });
      // Passed on after the report, because `CopyIcon` learns of a failure only from a rejection.
      // Swallowed here, the button would say that the picture was copied.
      throw error;
    }
    // Stands after the try, so that it is reached only once the picture has been copied.
    analytics.log(EventNames.SOCIAL_SHARE_LINK_SHARED, details);
  }
  // Catches nothing: a rejection skips the report and reaches `CopyIcon`, which then shows its
  // error.
  async function copyLink() {
    await copyText(url);
    analytics.log(EventNames.SOCIAL_SHARE_LINK_COPIED, describeSharedBet(bet));
  }

  return (
    <BottomSheetModal
      isVisible={isOpen}
      isInScreen
      fullWidth
      onTapOutside={close}
      onAfterClose={() => router.closeScreen(routeKey)}
    >
      <SheetPanel accessibilityViewIsModal>
        <ModalHeader title={title} closeButtonAction={close} />
        {betPreview && (
          <ScrollView style={{ flexGrow: 0, flexShrink: 1 }}>
            <BetPreview betPreview={betPreview} />
          </ScrollView>
        )}
        <Row flexWrap="wrap" paddingX="siblingSpace" paddingY="base">
          {shareTargets.map((target) => (
            <ShareIcon
              key={target.shareMethod}
              icon={target.icon}
              label={target.nameCopyKey}
              onInteraction={() =>
                void dispatch(shareToTarget(target, { url, message }, describeSharedBet(bet, target.shareMethod)))
              }
            />
          ))}
          <CopyIcon icon="link" what="copyLink" copy={copyLink} />
          {betPreview && <CopyIcon icon="picture" what="copyImage" copy={() => copyPreviewImage(betPreview)} />}
          {hasShareDialog() && (
            <ShareIcon
              icon="more"
              label="shareBet.actions.more.label"
              accessibilityLabel="shareBet.actions.more.accessibilityLabel"
              onInteraction={() => void shareAddToBetslipUrl({ ...bet, url, customMessage: message })}
            />
          )}
        </Row>
      </SheetPanel>
    </BottomSheetModal>
  );
}
