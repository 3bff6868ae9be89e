import { textScale } from '#/config/theme/textScale';
import type { ReadableRestriction } from '../model/rewardKinds';
import {
  isContextualReadableRestriction,
  isGenericReadableRestriction,
  isMinMaxReadableRestriction,
} from '../model/rewardVocabulary';

/** Names of teams and players can be long: on a card a few letters of them do. */
const CONTEXTUAL_RESTRICTION_MAX_CHARACTERS = 17;
/** What a line of a card has room for at the least. */
const CHARACTERS_OF_LINE = Math.floor(34 / textScale);

export const getRestrictionText = ({ text, minText, maxText }: ReadableRestriction) =>
  text ?? [minText, maxText].filter(Boolean).join(', ');

/** The text as a card shows it, and whether its end is missing there. */
export function shortenRestriction(restriction: ReadableRestriction, numberOfLines: number) {
  const text = getRestrictionText(restriction);
  if (isContextualReadableRestriction(restriction) && text.length > CONTEXTUAL_RESTRICTION_MAX_CHARACTERS) {
    return { text: `${text.slice(0, CONTEXTUAL_RESTRICTION_MAX_CHARACTERS).trimEnd()}…`, isCut: true };
  }
  return { text, isCut: text.length > numberOfLines * CHARACTERS_OF_LINE };
}

/** What a screen reader says of a restriction; nothing for a kind that this version of the app doesn't know. */
export function getRewardsCardRestrictionAccessibilityText(
  restriction: ReadableRestriction,
  index: number,
  totalNumRestrictions: number,
): string | undefined {
  const { text, minText = '', maxText = '' } = restriction;
  const position = { currentRestriction: index + 1, totalNumRestrictions };
  if (isMinMaxReadableRestriction(restriction)) {
    return QVLocalisedString('generosity.rewardCard.body.accessibilityLabelMinMax', {
      ...position,
      minText,
      separator: minText && maxText ? ', ' : '',
      maxText,
    });
  }
  if (!isContextualReadableRestriction(restriction) && !isGenericReadableRestriction(restriction)) return undefined;
  return QVLocalisedString('generosity.rewardCard.body.accessibilityLabel', { ...position, text });
}
