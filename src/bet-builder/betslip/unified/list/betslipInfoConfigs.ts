/*
 * Holds the help texts, icon and button captions of the sections that have an explanation, keyed
 * by section type. SectionHeader looks up an entry, shows copy.header as the title and hands the
 * copy and captions to the help control. The LocalisedString calls run once, when the module
 * loads, and not on each render.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import type { HelpCopy } from '#/betslip/help/BetslipHelpModal';

/**
 * The table is checked against this shape with satisfies, which keeps its own two keys, so looking
 * up a section type that has no entry is a type error.
 */
interface BetslipInfoConfig {
  copy: HelpCopy;
  iconName: IconName;
  primaryButtonText: string;
  secondaryButtonText: string;
}

/** What the sections of a betslip say about their bets; the summary explains nothing. */
export const BETSLIP_INFO_CONFIGS = {
  SameGameParlays: {
    copy: {
      header: LocalisedString('betslip.betSlipContainer.betslipInfoModal.sgpBets.header'),
      body: [LocalisedString('betslip.betSlipContainer.betslipInfoModal.sgpBets.body')],
    },
    iconName: 'sgpInfo',
    primaryButtonText: LocalisedString('betslip.betSlipContainer.betslipInfoModal.sgpBets.primaryButtonText'),
    secondaryButtonText: LocalisedString('betslip.betSlipContainer.betslipInfoModal.sgpBets.secondaryButtonText'),
  },
  StraightBets: {
    copy: {
      header: LocalisedString('betslip.betSlipContainer.betslipInfoModal.straightBets.header'),
      body: [
        LocalisedString('betslip.betSlipContainer.betslipInfoModal.straightBets.row1'),
        LocalisedString('betslip.betSlipContainer.betslipInfoModal.straightBets.row2'),
      ],
    },
    iconName: 'straightsInfo',
    primaryButtonText: LocalisedString('betslip.betSlipContainer.betslipInfoModal.straightBets.primaryButtonText'),
    secondaryButtonText: LocalisedString('betslip.betSlipContainer.betslipInfoModal.straightBets.secondaryButtonText'),
  },
} as const satisfies Record<string, BetslipInfoConfig>;
