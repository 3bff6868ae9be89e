import { useRef, useState } from 'react';
import { PanResponder, View } from 'react-native';
import Animated, { FadeInLeft, FadeInRight } from 'react-native-reanimated';
import { type EventName, EventNames } from '#/analytics/catalogue/eventNames';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { usePreviousValue } from '#/config/rendering/useHasValueChanged';
import { useWhenOpened } from '#/config/rendering/useWhenOpened';
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import { type BottomSheetHandle, QVMaxHeightBottomSheetModal } from '#/design-system/sheets/bottomSheet';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { COMPLETION_STORAGE_KEY, VIPCompletion } from '../model/vipProgress';
import { RewardsRibbon } from '../showcase/RewardsRibbon';
import { ClosingPage } from './ClosingPage';
import { getAnalyticsIndex, getTrackingTitle, type OnboardingStep, Page } from './onboardingSteps';
import { SignUpPage } from './SignUpPage';
import { SummaryPage } from './SummaryPage';
import { type Onboarding, useOnboarding } from './useOnboarding';

const SHORTEST_SWIPE = 40;

/** Leafs through the pages with a finger that moves sideways. */
function useSwipes(swipe: Onboarding['swipe']) {
  return PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dx) > 2 * Math.abs(dy) && Math.abs(dx) > 10,
    onPanResponderRelease: (_event, { dx }) => {
      if (Math.abs(dx) >= SHORTEST_SWIPE) swipe(dx < 0 ? 'left' : 'right');
    },
  }).panHandlers;
}

const viewEvents = {
  [Page.SUMMARY]: EventNames.VIP_MODAL_VIEWED,
  [Page.SIGN_UP]: EventNames.VIP_SIGNUP_VIEWED,
  [Page.WELCOME]: EventNames.VIP_CONFIRMATION_VIEWED,
  [Page.THANK_YOU]: EventNames.VIP_CONFIRMATION_VIEWED,
} as const;

/** Beside the one for the whole: who leaves after the summary has left something undone, or is done. */
const closeEvents: Readonly<Partial<Record<Page, EventName>>> = {
  [Page.SIGN_UP]: EventNames.VIP_SIGNUP_MODAL_CLOSED,
  [Page.WELCOME]: EventNames.VIP_CONFIRMATION_MODAL_CLOSED,
  [Page.THANK_YOU]: EventNames.VIP_CONFIRMATION_MODAL_CLOSED,
};

const FROM_THE_RIGHT = FadeInRight.duration(200);
const FROM_THE_LEFT = FadeInLeft.duration(200);

/** A later step comes from the right, an earlier one from the left; the first is simply there. */
function useAppearance(step: OnboardingStep) {
  const isAnimated = useFeatureFlag(Flag.FEZZA_VIP_ONBOARDING_ANIMATIONS);
  const position = getAnalyticsIndex(step);
  const previous = usePreviousValue(position);
  if (!isAnimated || previous === position) return undefined;
  return previous < position ? FROM_THE_RIGHT : FROM_THE_LEFT;
}

function OnboardingPages({ onboarding, onDone }: { onboarding: Onboarding; onDone(): void }) {
  const { step, log, swipe } = onboarding;
  const appearance = useAppearance(step);
  useWhenOpened(getTrackingTitle(step), () => log(viewEvents[step.page]));
  return (
    <View {...useSwipes(swipe)}>
      {step.page === Page.SUMMARY && <SummaryPage {...onboarding} appearance={appearance} />}
      {step.page === Page.SIGN_UP && (
        <Animated.View entering={appearance}>
          <SignUpPage {...onboarding} />
        </Animated.View>
      )}
      {(step.page === Page.WELCOME || step.page === Page.THANK_YOU) && <ClosingPage {...onboarding} onDone={onDone} />}
    </View>
  );
}

/** Beside the customer's rewards there is no room for the whole invitation. */
const CondensedInvitation = ({ onPress }: { onPress(): void }) => (
  <Touchable
    height={36}
    hitSlop={touchSlop(36)}
    paddingX="siblingSpace"
    contentPosition="center"
    borderWidth={1}
    borderRadius="default"
    borderColor="qvPro"
    effect="opacity"
    accessibilityRole="button"
    accessibilityLabel={QVLocalisedString('generosity.vip.landing.message')}
    onInteraction={onPress}
  >
    <Icon name="quorvelVipLogo" width={67} height={28} />
  </Touchable>
);

export interface VIPInvitationProps {
  isCondensed: boolean;
  /** The invitation has just arrived: it shows itself, once. */
  forceOpenModal: boolean;
  /** The customer has answered. */
  onOver(): void;
}

/** What it opens keeps the customer's place. */
export function VIPInvitation({ isCondensed, forceOpenModal, onOver }: VIPInvitationProps) {
  const { storage } = useDependencies();
  const onboarding = useOnboarding();
  const { step, log } = onboarding;
  const sheet = useRef<BottomSheetHandle>(null);
  const [isOpen, setIsOpen] = useState(false);

  function open() {
    setIsOpen(true);
    log(EventNames.VIP_MODAL_OPENED);
    sheet.current?.present();
  }
  function close() {
    setIsOpen(false);
    log(EventNames.VIP_MODAL_CLOSED);
    const ownEvent = closeEvents[step.page];
    if (ownEvent) log(ownEvent);
    // The banner goes with the answer: not before its page has been left, or that would go, too.
    if (step.page !== Page.WELCOME && step.page !== Page.THANK_YOU) return;
    storage.setItem(COMPLETION_STORAGE_KEY, VIPCompletion.COMPLETE);
    onOver();
  }
  useWhenOpened(forceOpenModal || undefined, open);
  return (
    <>
      {isCondensed ? (
        <CondensedInvitation onPress={open} />
      ) : (
        <RewardsRibbon title={QVLocalisedString('generosity.vip.landing.message')} onPress={open}>
          <Box fill />
        </RewardsRibbon>
      )}
      <QVMaxHeightBottomSheetModal
        bottomSheetModalRef={sheet}
        maxHeight="90%"
        showHandle
        handleComponent={() => (
          <ModalHeader
            title={QVLocalisedString(`generosity.vip.pageTitle.${step.page}`)}
            alignHeader="center"
            backgroundColor="transparent"
            closeButtonText="generosity.vip.closeModal"
            closeButtonTestID="bottom-sheet-handle-touchable"
            closeButtonAction={() => sheet.current?.close()}
          />
        )}
        onDismiss={close}
      >
        {isOpen && <OnboardingPages onboarding={onboarding} onDone={() => sheet.current?.close()} />}
      </QVMaxHeightBottomSheetModal>
    </>
  );
}
