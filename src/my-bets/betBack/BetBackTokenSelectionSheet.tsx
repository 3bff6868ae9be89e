/*
 * Lists the tokens as a group of radio buttons and lets the customer go on with one of them. The
 * choice itself belongs to the parent: a tap sends the token's id up through onSelectToken, and
 * the new selectedTokenId comes back down to mark the button. The only state kept here is whether
 * the sheet that explains the reward is open.
 */
import { useState } from 'react';
import { RewardButtonGroupHeading } from '#/betslip/rewards/drawer/RewardButtonGroupHeading';
import { RewardRadioButtonGroup } from '#/betslip/rewards/drawer/RewardRadioButtonGroup';
import { formatShortDatesSlashFormat } from '#/config/dates/dateFormats';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { RewardInformationContent } from '#/rewards/information/RewardInformationContent';
import { AboutRewardSheet } from '#/rewards/sheet/AboutRewardSheet';
import type { TokenReward } from '#/services/cashOut/dqnMethods';
import { dollarFormatter } from '#/store/maths/money';
import { useStateSelector } from '#/store/useStateSelector';
import { BetBackBetStatus } from './betBackTokens';
import { SheetButton } from './SheetButton';

interface BetBackTokenRewardProps {
  token: TokenReward;
  /**
   * Derived by the list from selectedTokenId, so one id marks the choice and the buttons need no
   * state of their own.
   */
  isSelected: boolean;
  onSelect: (tokenId: string) => void;
}

/**
 * A token that isn't available stays in the list but can't be chosen. One whose value is missing
 * or 0 shows no amount, where the formatter would otherwise print $0.00.
 */
function BetBackTokenReward({ token, isSelected, onSelect }: BetBackTokenRewardProps) {
  const { tokenId, tokenValue, tokenStatus, tokenExpirationDate = '' } = token;
  const region = useStateSelector(getSportsbookRegion);
  return (
    <RewardRadioButtonGroup
      id={tokenId}
      title={QVLocalisedString('generosity.BET_BACK.confirmationModal.selectionModal.label')}
      value={tokenValue ? dollarFormatter(tokenValue) : undefined}
      expiry={formatShortDatesSlashFormat(tokenExpirationDate, region)}
      isSelected={isSelected}
      isDisabled={tokenStatus !== BetBackBetStatus.AVAILABLE}
      onRadioButtonInteraction={() => onSelect(tokenId)}
    />
  );
}

interface BetBackTokenSelectionSheetProps {
  /**
   * Drawn in the order given; the modal sorts them by expiry beforehand. Their ids must differ, as
   * they serve as React keys and as the mark of the choice.
   */
  tokens: readonly TokenReward[];
  /**
   * Undefined marks no button. The modal starts with the id of the first token in its sorted list.
   */
  selectedTokenId: string | undefined;
  onSelectToken: (tokenId: string) => void;
  /**
   * Called whether or not a token is selected. The modal moves on only if the id belongs to one of
   * its tokens; otherwise this sheet stays.
   */
  onContinue: () => void;
  onClose: () => void;
}

/** Which of several tokens is to be used. */
export function BetBackTokenSelectionSheet({
  tokens,
  selectedTokenId,
  onSelectToken,
  onContinue,
  onClose,
}: BetBackTokenSelectionSheetProps) {
  const copy = QVLocalisedString('generosity.BET_BACK.confirmationModal.selectionModal');
  // Kept apart from the choice, so reading the explanation and closing it again leaves the
  // selected token as it was.
  const [isInfoOpen, setIsInfoOpen] = useState(false);
  // Shared by the information sheet and the content inside it, so that both ways out end in the
  // same state.
  const closeInfo = () => setIsInfoOpen(false);
  return (
    <>
      <ModalHeader title={copy.label} height={48} showDivider={false} closeButtonAction={onClose} />
      <ScrollView style={{ flexGrow: 0, flexShrink: 1 }}>
        <Column paddingLeft="screenEdge" backgroundColor="rewardsBackground" accessibilityRole="radiogroup">
          <RewardButtonGroupHeading reward={{ type: 'BET_BACK' }} onInfoIconInteraction={() => setIsInfoOpen(true)} />
          {tokens.map((token) => (
            <BetBackTokenReward
              key={token.tokenId}
              token={token}
              isSelected={token.tokenId === selectedTokenId}
              onSelect={onSelectToken}
            />
          ))}
        </Column>
      </ScrollView>
      <Row padding="screenEdge">
        <SheetButton type="secondary" text={copy.continue} onInteraction={onContinue} />
      </Row>
      <AboutRewardSheet
        isVisible={isInfoOpen}
        title={QVLocalisedString('generosity.rewardsSheet.selectedRewardAdditionInfo.title')}
        hasBackButton={false}
        onClose={closeInfo}
      >
        <RewardInformationContent
          // All tokens work alike. They needn't be among the rewards that the app has loaded.
          reward={{ id: '', type: 'BET_BACK', numberOfTokens: tokens.length }}
          closeInformationModal={closeInfo}
        />
      </AboutRewardSheet>
    </>
  );
}
