import { corePalette } from '#/config/theme/tokens/corePalette';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { type ColorRGB, colorRGB } from '#/design-system/styles/ColorRGB';
import { ReceiptRewardBranding } from '../model/rewardVocabulary';
import {
  formatGenerosityValue,
  type GenerosityTagRecord,
  getGenerosityTagCopy,
  isSpentEarlyWin,
} from './generosityTagTexts';

interface Colors {
  backgroundColor: ColorRGB;
  color: ColorRGB;
}

const paint = (ground: keyof typeof corePalette, text: keyof typeof corePalette = 'coreNavyD3'): Colors => ({
  backgroundColor: colorRGB(corePalette[ground]),
  color: colorRGB(corePalette[text]),
});

/** Tags are as bright in dark mode. */
const looks = {
  spent: { name: paint('coreGreyL2'), value: paint('coreGreyL4') },
  ofMembers: { name: paint('coreBlack', 'coreWhite'), value: paint('coreYellowL5') },
  usual: { name: paint('coreYellowL4'), value: paint('coreYellowL5') },
};

function getGenerosityTagStyling(tag: GenerosityTagRecord): { name: Colors; value: Colors } {
  if (isSpentEarlyWin(tag)) return looks.spent;
  return tag.branding === ReceiptRewardBranding.QV_PRO ? looks.ofMembers : looks.usual;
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
