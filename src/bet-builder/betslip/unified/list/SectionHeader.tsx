/*
 * Draws a section's title beside its help control, both fed from one entry of
 * BETSLIP_INFO_CONFIGS. The texts come from that table, the button actions from the section's
 * infoData.
 */
import LocalisedString from '#/config/copy/LocalisedString';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Flex, HeaderText } from '#/design-system/talvora';
import { type BetslipSection, BetslipSectionType } from '../betslipRecords';
import { BetslipInfo } from '#/betslip/help/BetslipInfo';
import { BETSLIP_INFO_CONFIGS } from './betslipInfoConfigs';

/** Names a section and explains its bets. The summary of the bet speaks for itself. */
export function SectionHeader({ type, infoData }: Pick<BetslipSection, 'type' | 'infoData'>) {
  // This return also narrows the type: the table has no Summary key, so the lookup below would not
  // type-check without it.
  if (type === BetslipSectionType.Summary) return null;
  const { copy, iconName, ...buttonTexts } = BETSLIP_INFO_CONFIGS[type];
  return (
    <Flex align="center" bg="backgroundSurface" pl="space4" minHeight={44} testID={`section-header-${type}`}>
      <HeaderText size="sm" accessibilityRole="header">
        {copy.header}
      </HeaderText>
      <BetslipInfo
        {...buttonTexts}
        {...infoData}
        copy={copy}
        accessibilityLabel={LocalisedString('betslip.accessibility.information')}
      >
        <Icon name={iconName} size={96} />
      </BetslipInfo>
    </Flex>
  );
}
