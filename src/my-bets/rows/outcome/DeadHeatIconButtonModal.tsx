/*
 * Draws a labelled button that opens a bottom sheet about dead heats, with a link to a help
 * article. The button component owns the open state; the sheet gets it as a prop and asks to be
 * hidden through a callback. Opening, closing and following the link each log an analytics event
 * of their own.
 */
import { useState } from 'react';
import type { Analytics } from '#/analytics/analyticsTypes';
import { EventNames } from '#/analytics/catalogue/eventNames';
import { BetModule, EventCategories, ModuleNames } from '#/analytics/catalogue/vocabulary';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { requiredSetting } from '#/config/settings/settings';
import { BottomSheetModal } from '#/design-system/sheets/modal/BottomSheetModal';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { HyperLinkAsButton } from '#/navigation/links/HyperLinkAsButton';
import { DeadHeatInline } from './DeadHeatInline';

const eventCategory = EventCategories.SPORTSBOOK;
const module = ModuleNames.DEAD_HEAT_MODAL;

/**
 * Logged under the my bets module, while closing and the link go under the modal's own, so
 * filtering on one module doesn't find all three.
 */
const deadHeatModalViewed = (analytics: Analytics) =>
  analytics.log(EventNames.DEAD_HEAT_MODAL_VIEWED, () => ({ eventCategory, module: BetModule.MYBETS }));

const deadHeatModalClosed = (analytics: Analytics) =>
  analytics.log(EventNames.DEAD_HEAT_MODAL_CLOSED, () => ({ eventCategory, module }));

/**
 * LinkText is a fixed identifier and not the translated text of the button, so it is the same in
 * every language.
 */
const deadHeatModalLinkClicked = (analytics: Analytics, LinkURL: string) =>
  analytics.log(EventNames.DEAD_HEAT_LINK_CLICKED, () => ({
    eventCategory,
    module,
    LinkText: 'how_to_calculate_dead_heat',
    LinkURL,
  }));

/**
 * Being a function, it reads the setting when the sheet's component renders and not when the
 * module loads.
 */
const getHelpAddress = () => `https://${requiredSetting('SUPPORT_HOST')}/s/article/What-is-Dead-Heat-Grading`;

interface DeadHeatGradingModalProps {
  /**
   * Owned by the parent; the sheet can only ask for a change through requestToHide.
   */
  show: boolean;
  requestToHide: () => void;
}

/** What a dead heat does to a bet. */
function DeadHeatGradingModal({ show, requestToHide }: DeadHeatGradingModalProps) {
  const { analytics } = useDependencies();
  // Added to 16 of padding: with an inset of 34, the sheet keeps 50 free below its last button.
  const { bottom } = useSafeInsets();
  return (
    <BottomSheetModal isVisible={show} fullWidth onTapOutside={requestToHide}>
      <Column
        padding="screenEdge"
        paddingBottom={bottom + 16}
        gap="small"
        backgroundColor="modal"
        borderTopRadius="bottomSheet"
        accessibilityViewIsModal
      >
        <Text fontSize="title" color="heading" accessibilityRole="header">
          {QVLocalisedString('myBets.deadHeat.description')}
        </Text>
        <Text color="copy">{QVLocalisedString('myBets.deadHeatHelpModal.body')}</Text>
        <HyperLinkAsButton
          type="secondary"
          href={getHelpAddress()}
          text={QVLocalisedString('myBets.deadHeatHelpModal.neutral')}
          analyticsHandler={(address) => deadHeatModalLinkClicked(analytics, address)}
        />
      </Column>
    </BottomSheetModal>
  );
}

/** Why a winner paid less: others won with it. */
export function DeadHeatIconButtonModal({ accessibilityLabel }: { accessibilityLabel?: string }) {
  const { analytics } = useDependencies();
  const [isOpen, setIsOpen] = useState(false);

  // Logs on the press and not from an effect, so rendering again doesn't count as another view.
  function open() {
    setIsOpen(true);
    deadHeatModalViewed(analytics);
  }
  // Called for a tap outside the sheet. The link's handler only logs, and leaves the open state as
  // it is.
  function close() {
    setIsOpen(false);
    deadHeatModalClosed(analytics);
  }
  // The sheet's component is mounted beside the button even while closed, so the help address is
  // worked out as soon as the button is drawn.
  return (
    <DeadHeatInline>
      <Touchable
        direction="row"
        alignChildren="center"
        gap="smaller"
        minHeight={44}
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel ?? QVLocalisedString('accessibility.information')}
        onInteraction={open}
      >
        <Icon name="information" size={15} fill="link" />
        <Text color="link" fontSize="smallcopy">
          {QVLocalisedString('myBets.deadHeat.description')}
        </Text>
      </Touchable>
      <DeadHeatGradingModal show={isOpen} requestToHide={close} />
    </DeadHeatInline>
  );
}
