import { ScrollView } from 'react-native';
import { RewardInfo } from '#/betslip/rewards/RewardInfo';
import { RewardMetaDataText } from '#/betslip/rewards/pills/RewardMetaDataText';
import { formatShortDatesSlashFormat } from '#/config/dates/dateFormats';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { RadioButton } from '#/design-system/shared/selection/RadioButton';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { TokenReward } from '#/services/cashOut/dqnMethods';
import { dollarFormatter } from '#/store/maths/money';
import { useStateSelector } from '#/store/useStateSelector';
import { BetBackBetStatus } from './betBackTokens';
import { SheetButton } from './SheetButton';

interface BetBackTokenRewardProps {
  token: TokenReward;
  isSelected: boolean;
  onSelect: (tokenId: string) => void;
}

function BetBackTokenReward({ token, isSelected, onSelect }: BetBackTokenRewardProps) {
  const { tokenId, tokenValue, tokenStatus, tokenExpirationDate = '' } = token;
  const region = useStateSelector(getSportsbookRegion);
  const isDisabled = tokenStatus !== BetBackBetStatus.AVAILABLE;
  const name = [tokenValue && dollarFormatter(tokenValue), QVLocalisedString('generosity.BET_BACK.betslip.label')]
    .filter(Boolean)
    .join(' ');
  const expiry = formatShortDatesSlashFormat(tokenExpirationDate, region);
  return (
    <RadioButton
      bordered
      id={tokenId}
      label={[name, expiry].filter(Boolean).join(', ')}
      isChecked={isSelected}
      disabled={isDisabled}
      onInteraction={onSelect}
      render={
        <Column fill opacity={isDisabled ? 0.5 : 1}>
          <Text fontVariation="bold">{name}</Text>
          <RewardMetaDataText expiry={expiry} />
        </Column>
      }
    />
  );
}

interface BetBackTokenSelectionSheetProps {
  tokens: readonly TokenReward[];
  selectedTokenId: string | undefined;
  onSelectToken: (tokenId: string) => void;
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
  return (
    <>
      <ModalHeader title={copy.label} height={48} showDivider={false} closeButtonAction={onClose} />
      <ScrollView style={{ flexGrow: 0, flexShrink: 1 }}>
        <Column paddingLeft="screenEdge" accessibilityRole="radiogroup">
          <Row alignChildren="center" gap="siblingSpace">
            <Icon name="betBackToken" size={17} fill="copy" />
            <Text fill fontSize="subheading" fontVariation="bold" accessibilityRole="header">
              {copy.rewardTitle}
            </Text>
            <RewardInfo
              reward={{ type: 'BET_BACK' }}
              accessibilityLabel={QVLocalisedString('accessibility.information')}
            />
          </Row>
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
    </>
  );
}
