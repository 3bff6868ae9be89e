import { type ReactNode, useRef } from 'react';
import { type ScrollView as NativeScrollView } from 'react-native';
import { roomForText } from '#/config/theme/textScale';
import { BottomSheetModal } from '#/design-system/sheets/modal/BottomSheetModal';
import { SheetPanel } from '#/design-system/sheets/modal/SheetPanel';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { buttonInRow } from '#/design-system/sportsbook/buttons/buttonLayouts';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { RewardInformationModal } from '#/rewards/information/RewardInformationModal';
import type { RewardDrawerNavigation } from './useRewardDrawerModalNavigation';

interface RewardsDrawerFrameProps {
  navigation: RewardDrawerNavigation;
  /** The bet that the rewards are for. */
  header: ReactNode;
  /** What the bet costs and wins with the reward that is tried. */
  inputs: ReactNode;
  hasReward: boolean;
  onAddReward: () => void;
  onDropReward: () => void;
  /** Takes the place of everything while the customer chooses the leg of an early win. */
  legSelector?: ReactNode;
  /** The rewards. */
  children: ReactNode;
}

/** The sheet in which the customer chooses among a bet's rewards. Each way out closes it. */
export function RewardsDrawerFrame({
  navigation,
  header,
  inputs,
  hasReward,
  legSelector,
  children,
  ...ways
}: RewardsDrawerFrameProps) {
  const { leaveDrawer, isEarlyWinSelectorVisible, onCloseEarlyWinLegSelector } = navigation;
  // The rewards go while help or legs are on screen, and come back in their place.
  const list = useRef<NativeScrollView>(null);
  const offset = useRef(0);
  // Who leaves with "back", a pull or a tap above leaves what they have tried.
  const dismiss = () => leaveDrawer();
  return (
    <>
      <BottomSheetModal
        isVisible={navigation.isRewardsDrawerModalOpen}
        fullWidth
        onTapOutside={isEarlyWinSelectorVisible ? onCloseEarlyWinLegSelector : dismiss}
        onAfterClose={navigation.onAfterCloseRewards}
      >
        <SheetPanel>
          {isEarlyWinSelectorVisible ? (
            legSelector
          ) : (
            <>
              <Column padding="screenEdge">{header}</Column>
              <ScrollView
                ref={list}
                style={{ flexGrow: 0, flexShrink: 1, maxHeight: roomForText(330) }}
                scrollEventThrottle={100}
                onScroll={({ nativeEvent }) => void (offset.current = nativeEvent.contentOffset.y)}
                onContentSizeChange={() => list.current?.scrollTo({ y: offset.current, animated: false })}
              >
                <Column paddingLeft="screenEdge" backgroundColor="rewardsBackground">
                  {children}
                </Column>
              </ScrollView>
              <Column paddingX="screenEdge" paddingY="base" gap="small">
                {inputs}
                <Row gap="siblingSpace">
                  <Button
                    {...buttonInRow}
                    type="tertiary"
                    text={QVLocalisedString('generosity.betslip.drawer.dismiss')}
                    onInteraction={() => leaveDrawer(ways.onDropReward)}
                  />
                  <Button
                    {...buttonInRow}
                    type="secondary"
                    text={QVLocalisedString('generosity.betslip.drawer.addReward')}
                    disabled={!hasReward}
                    onInteraction={() => leaveDrawer(ways.onAddReward)}
                    testID="betslip-reward-add-action-button"
                  />
                </Row>
              </Column>
            </>
          )}
        </SheetPanel>
      </BottomSheetModal>
      <RewardInformationModal
        show={navigation.isInfoModalOpen}
        rewardId={navigation.infoModalRewardId}
        hasBackButton
        requestToHide={navigation.onRequestCloseInfo}
        onAfterClose={navigation.onAfterCloseInfo}
      />
    </>
  );
}
