import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BackgroundColor, TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { ReceiptRewardBranding } from '../model/rewardVocabulary';
import {
  formatGenerosityValue,
  type GenerosityTagRecord,
  getGenerosityTagCopy,
  isSpentEarlyWin,
} from './generosityTagTexts';

function getGenerosityTagStyling(tag: GenerosityTagRecord): { ground: BackgroundColor; text: TextColor } {
  if (isSpentEarlyWin(tag)) return { ground: 'tagDefault', text: 'copy' };
  if (tag.branding === ReceiptRewardBranding.QV_PRO) return { ground: 'qvProInterstitial', text: 'qvPro' };
  return { ground: 'generosityLight', text: 'copy' };
}

interface GenerosityTagProps {
  tagToShow: GenerosityTagRecord;
  multipleBonusBetsUsed?: boolean;
}

/** Says which reward a bet used, and how much it was. */
export function GenerosityTag({ tagToShow, multipleBonusBetsUsed }: GenerosityTagProps) {
  const { ground, text } = getGenerosityTagStyling(tagToShow);
  const name = getGenerosityTagCopy(tagToShow, multipleBonusBetsUsed);
  if (!name) return null;
  return (
    <Row
      alignSelf="start"
      alignChildren="center"
      paddingX="siblingSpace"
      paddingY="smallest"
      borderRadius="default"
      backgroundColor={ground}
    >
      <Text fontSize="smallcopy" color={text}>
        {[formatGenerosityValue(tagToShow), name].filter(Boolean).join(' ')}
      </Text>
    </Row>
  );
}
