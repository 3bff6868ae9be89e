/*
 * Picks the component for an entry by its type and fits it to the section: isSummaryLike decides
 * whether the legs are drawn as joined. Item then adds the closing gap after the entry whose index
 * is the last in its section.
 */
import { Box } from '#/design-system/talvora';
import {
  type BetslipKitItem,
  type BetslipSection,
  BetslipItemType,
  BetslipSectionType,
  isSummaryLike,
} from '../betslipRecords';
import { BetslipConflicts } from '../conflicts/BetslipConflicts';
import { BetslipLeg } from '../legs/BetslipLeg';
import { BetslipParlay } from '../legs/BetslipParlay';

const SpacingDivider = () => (
  <Box pt="space2" bg="backgroundBase" borderTopWidth="borderWidthDefault" borderColor="borderSubtle" />
);

function Entry({ item, section }: { item: BetslipKitItem; section: BetslipSection }) {
  const isJoined = isSummaryLike(section.type);
  switch (item.type) {
    case BetslipItemType.BetslipParlay:
      return <BetslipParlay {...item} isSummarySection={isJoined} />;
    case BetslipItemType.BetslipLeg: {
      // Only Summary drops a leg's rewards; a leg in SameGameParlays is joined as well but keeps
      // them.
      const rewards = section.type === BetslipSectionType.Summary ? undefined : item.rewards;
      return <BetslipLeg {...item} rewards={rewards} hideJoiningLines={!isJoined} />;
    }
    // The divider is drawn with the entry because ItemSeparator leaves out its line before
    // conflicts.
    case BetslipItemType.BetslipConflicts:
      return (
        <>
          <SpacingDivider />
          <BetslipConflicts conflictType={item.conflictType} legs={item.legs} />
        </>
      );
    default:
      return null;
  }
}

/** One entry of a section, as the section shows it. A gap ends each section. */
export const Item = ({ index, ...entry }: { item: BetslipKitItem; section: BetslipSection; index: number }) => (
  <>
    <Entry {...entry} />
    {index === entry.section.data.length - 1 && <SpacingDivider />}
  </>
);
