/*
 * Explains the parts of the playable balance in a bottom sheet that its parent opens through a
 * shared ref. The sheet takes its height from its content, under a handle with a title and a close
 * button. Closing runs through the same ref, and the sheet then reports the dismissal, which is
 * where the event is logged.
 */
import type { RefObject } from 'react';
import { EventCategories, EventNames, ModuleNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import type { BottomSheetHandle } from '#/design-system/sheets/bottomSheet';
import { SheetBackdrop } from '#/design-system/sheets/bottomSheet/SheetBackdrop';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { Box, Column, QVBottomSheetModal, Row, Text, Touchable } from '#/design-system/sportsbook';

interface BalanceInfoTooltipProps {
  /**
   * Created by the parent and filled by the sheet; it holds null before the sheet mounts, so calls
   * through it have to allow for that.
   */
  bottomSheetModalRef: RefObject<BottomSheetHandle | null>;
}

/** Explains what counts as playable. */
export function BalanceInfoTooltip({ bottomSheetModalRef }: BalanceInfoTooltipProps) {
  const { analytics } = useDependencies();
  // Merely asks the sheet to close. Logging is left to onDismiss, so a press of the close button
  // isn't counted here as well.
  const hideModal = () => bottomSheetModalRef.current?.dismiss();
  // The bottom padding keeps the last paragraph clear of the screen's lower inset. Its value comes
  // from a hook called within the markup, which therefore must not be put under a condition.
  return (
    <QVBottomSheetModal
      bottomSheetModalRef={bottomSheetModalRef}
      enableDynamicSizing
      hideBorder
      backdropComponent={SheetBackdrop}
      handleComponent={() => <BalanceInfoToolTipHandle hideModal={hideModal} />}
      onDismiss={() =>
        analytics.log(EventNames.PLAYABLE_BALANCE_INFO_CLOSED, {
          eventCategory: EventCategories.SPORTSBOOK,
          module: ModuleNames.ACCOUNT,
        })
      }
    >
      <Column paddingBottom={useSafeInsets().bottom}>
        <BalanceInfoTooltipContent />
      </Column>
    </QVBottomSheetModal>
  );
}

/**
 * The empty Box on the left and the Row on the right both fill, sharing the leftover width, so the
 * title stays in the middle whatever the length of the close text.
 */
export function BalanceInfoToolTipHandle({ hideModal }: { hideModal: () => void }) {
  return (
    <Row height={56} paddingX="base" alignChildren="center">
      <Box fill />
      <Text fontVariation="bold" color="heading">
        {QVLocalisedString('account.balance.header.balance')}
      </Text>
      <Row fill contentPosition="end">
        <Touchable accessibilityRole="button" hitSlop={14} effect="opacity" onInteraction={hideModal}>
          <Text color="link">{QVLocalisedString('modal.closeButton.title')}</Text>
        </Touchable>
      </Row>
    </Row>
  );
}

export function BalanceInfoTooltipContent() {
  // Asks for the parent key and so gets a group of texts; the names used below must exist under
  // its tooltip entry.
  const { tooltip } = QVLocalisedString('account.balance');
  return (
    <Column padding="base" gap="base">
      <Text>{tooltip.fundsBody}</Text>
      <Paragraph title={tooltip.sharedDepositsTitle} body={tooltip.sharedDepositsBody} />
      <Paragraph title={tooltip.bonusesTitle} body={tooltip.bonusesBody} />
      <Paragraph title={tooltip.sharedWinningsTitle} body={tooltip.sharedWinningsBody} />
    </Column>
  );
}

/**
 * Title and body stand closer together than the paragraphs do among themselves, which shows what
 * belongs to what.
 */
function Paragraph({ title, body }: { title: string; body: string }) {
  return (
    <Column gap="smaller">
      <Text fontVariation="bold">{title}</Text>
      <Text>{body}</Text>
    </Column>
  );
}
