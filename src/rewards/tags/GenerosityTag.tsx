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

interface Colors {
  backgroundColor: BackgroundColor;
  color: TextColor;
}

function getGenerosityTagStyling(tag: GenerosityTagRecord): { name: Colors; value: Colors } {
  if (isSpentEarlyWin(tag)) {
    return {
      name: { backgroundColor: 'inactiveBase', color: 'copy' },
      value: { backgroundColor: 'tagDefault', color: 'copy' },
    };
  }
  if (tag.branding === ReceiptRewardBranding.QV_PRO) {
    return {
      name: { backgroundColor: 'qvProInterstitial', color: 'copyDarkBackground' },
      value: { backgroundColor: 'oddsBoostLight', color: 'copyLightBackground' },
    };
  }
  return {
    name: { backgroundColor: 'generosityLight', color: 'copy' },
    value: { backgroundColor: 'generositySubtle', color: 'copy' },
  };
}

/** Within a line a ground has no room of its own around the text. */
const NO_BREAK_SPACE = '\u00A0';

interface GenerosityTagProps {
  tagToShow: GenerosityTagRecord;
  multipleBonusBetsUsed?: boolean;
}

/** Says which reward a bet used, and how much it was. */
export function GenerosityTag({ tagToShow, multipleBonusBetsUsed }: GenerosityTagProps) {
  const colors = getGenerosityTagStyling(tagToShow);
  const value = formatGenerosityValue(tagToShow);
  const name = getGenerosityTagCopy(tagToShow, multipleBonusBetsUsed);
  if (!name) return null;
  return (
    <Row
      alignSelf="start"
      alignChildren="center"
      paddingX="siblingSpace"
      paddingY="smallest"
      borderRadius="default"
      backgroundColor={colors.name.backgroundColor}
    >
      <Text fontSize="smallcopy" color={colors.name.color}>
        {value !== '' && (
          <>
            <Text {...colors.value}>{NO_BREAK_SPACE + value + NO_BREAK_SPACE}</Text>{' '}
          </>
        )}
        {name}
      </Text>
    </Row>
  );
}
