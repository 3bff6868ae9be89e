import { type ReactNode, useState } from 'react';
import { ScrollView } from 'react-native';
import { copyTree } from '#/config/copy/QVLocalisedString';
import { BottomSheetModal } from '#/design-system/sheets/modal/BottomSheetModal';
import { ModalBackButton } from '#/design-system/sheets/modal/ModalBackButton';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { SheetPanel } from '#/design-system/sheets/modal/SheetPanel';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Heading } from '#/design-system/sportsbook/text/Heading';
import { RewardCard } from '../cards/RewardCard';
import { RewardConditions } from '../cards/RewardConditions';
import type { Reward } from '../model/rewardKinds';

interface RewardDetail {
  reward: Reward;
  kind: 'information' | 'conditions';
}

function getHelp(reward: Reward) {
  if (reward.type !== 'ADAPTIVE') {
    const { title, rows } = copyTree.generosity[reward.type].rewardHelpModal;
    return { title, rows: Object.values<string>(rows) };
  }
  const { title = '', howItWorksBullets = [] } = reward.content?.group ?? {};
  return { title, rows: howItWorksBullets };
}

function describe({ reward, kind }: RewardDetail) {
  if (kind === 'conditions') {
    const title = QVLocalisedString('generosity.rewardCard.detailModal.title');
    return { title, restrictions: reward.readableRestrictions ?? [] };
  }
  const { title, rows } = getHelp(reward);
  return { title, restrictions: rows.map((text, row) => ({ type: `row ${row}`, text })) };
}

/** How a reward works, or all of its conditions, in place of the cards. */
function DetailView({ detail, onBack, onClose }: { detail: RewardDetail; onBack(): void; onClose(): void }) {
  const { title, restrictions } = describe(detail);
  return (
    <>
      <ModalHeader title={title} closeButtonAction={onClose}>
        <Row paddingLeft="screenEdge" alignChildren="center">
          <ModalBackButton onInteraction={onBack} />
          <Heading>{title}</Heading>
        </Row>
      </ModalHeader>
      <ScrollView style={{ flexGrow: 0, flexShrink: 1 }}>
        <Column padding="screenEdge" gap="small">
          <RewardConditions restrictions={restrictions} />
        </Column>
      </ScrollView>
    </>
  );
}

interface RewardsSheetProps {
  isVisible: boolean;
  rewards: readonly Reward[];
  /** Of the place that has opened it, for analytics. */
  module: string;
  onClose(): void;
  /** Above the cards. */
  filters?: ReactNode;
}

/** The rewards that can be used where the customer is, as cards side by side. */
export function RewardsSheet({ isVisible, rewards, module, onClose, filters }: RewardsSheetProps) {
  const [detail, setDetail] = useState<RewardDetail>();
  const forget = () => setDetail(undefined);
  return (
    <BottomSheetModal isVisible={isVisible} fullWidth onTapOutside={onClose} onAfterClose={forget}>
      <SheetPanel>
        {detail ? (
          <DetailView detail={detail} onBack={forget} onClose={onClose} />
        ) : (
          <>
            <ModalHeader
              title={QVLocalisedString('generosity.promotionsHub.rewardsBanner.titleLineOne')}
              closeButtonAction={onClose}
            />
            {filters}
            <ScrollView
              horizontal
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={{ padding: 16, gap: 12, flexGrow: 1, justifyContent: 'center' }}
            >
              {rewards.map((reward) => (
                <RewardCard
                  key={reward.id}
                  reward={reward}
                  module={module}
                  onLeave={onClose}
                  onShowInformation={() => setDetail({ reward, kind: 'information' })}
                  onShowConditions={() => setDetail({ reward, kind: 'conditions' })}
                />
              ))}
            </ScrollView>
          </>
        )}
      </SheetPanel>
    </BottomSheetModal>
  );
}
