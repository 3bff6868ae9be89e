import type { ReactElement } from 'react';
import { SectionSpace } from '#/design-system/shared/lists/SectionSpace';
import { WarningBox } from '../../notices/WarningBox';
import { BonusFundsSwitch } from '../../rewards/bonusFunds/BonusFundsSwitch';
import { VM } from '../../screen/sections/VM';
import type { TeaserItem } from './teaserItems';
import { TeaserLeagueFooter } from './TeaserLeagueFooter';
import { TeaserLeagueHeader } from './TeaserLeagueHeader';
import { TeaserLegItem } from './TeaserLegItem';
import { TeaserListSkeleton } from './TeaserListSkeleton';

/** Draws a row of the teasers. */
export function itemRenderer(item: TeaserItem): ReactElement {
  switch (item.type) {
    case VM.BonusFunds:
      return <BonusFundsSwitch />;
    case VM.BetSkeleton:
      return <TeaserListSkeleton />;
    case VM.SectionSpace:
      return <SectionSpace />;
    case VM.TeaserLeagueHeader:
      return <TeaserLeagueHeader groupId={item.groupId} competitionId={item.competitionId} />;
    case VM.ErrorMessage:
      return item.error.isFinal ? (
        <WarningBox isError text={item.error.message} icon="crossCircle" />
      ) : (
        <WarningBox text={item.error.message} icon="information" />
      );
    case VM.TeaserLeg:
      return <TeaserLegItem groupId={item.groupId} leg={item.leg} isLast={item.isLast} />;
    case VM.TeaserLeagueFooter:
      return <TeaserLeagueFooter groupId={item.groupId} inError={item.inError} />;
  }
}
