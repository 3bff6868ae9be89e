/*
 * Draws one amount field of a bet, either the wager or the amount to win, and reports what is
 * written to the store. The store owns the text: each edit is stripped of decoration and
 * dispatched together with the current odds, and the field shows the string that comes back in the
 * bet's entry. Just the focus is also kept locally, for the border.
 */
import { useState } from 'react';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { TextInput } from '#/design-system/sportsbook/inputs/TextInput';
import { Text } from '#/design-system/sportsbook/text/Text';
import { type BetKey, BetInputField } from '#/store/maths/betInput';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { betslipActions } from '../model/betslipSlice';
import { getBetFromBetKey, getTrueDecimalOdds } from '../model/selectors/betLookup';

interface WagerFieldProps {
  betKey: BetKey;
  inputField: BetInputField;
  /** What the amount is for, to be read out. */
  betName: string;
  isDisabled?: boolean;
}

/**
 * Indexed by the inputField of the props, so each kind of field that can be passed needs a label
 * here.
 */
const labels = {
  [BetInputField.WAGER]: 'betSlipContainer.betInputs.wager',
  [BetInputField.TO_WIN]: 'betSlipContainer.betInputs.toWin',
} as const;

/** "$1,000" and "1 000" are pasted as 1000; the betslip itself refuses what is no amount. */
const withoutDecoration = (text: string) => text.replace(/[$,\s]/g, '');

/** An amount in dollars. What is written here works out the other amount of the bet. */
export function WagerField({ betKey, inputField, betName, isDisabled = false }: WagerFieldProps) {
  const dispatch = useStoreDispatch();
  // The bet may be missing from the state; the entry is then undefined, and the field shows the
  // placeholder without an error.
  const entry = useStateSelector((state) => getBetFromBetKey(betKey)(state)?.entryValue[inputField]);
  // Sent along with each edit, so the amount on the other side is worked out at the odds this
  // field was last drawn with.
  const decimalOdds = useStateSelector((state) => getTrueDecimalOdds(state, betKey));
  const [isFocused, setIsFocused] = useState(false);
  // The input is controlled: a character that the store does not take over into this string does
  // not stay in the field.
  const text = entry?.stringFormattedValue ?? '';
  // Decides the border, where an error wins over focus: a focused field with an error keeps the
  // error colour.
  const hasError = entry?.error !== undefined;
  const label = QVLocalisedString(labels[inputField]);
  // Serves focus and blur alike, so the local flag and the one in the store change together. The
  // dispatch names the bet and the field because a bet has two of them.
  function focus(isNowFocused: boolean) {
    setIsFocused(isNowFocused);
    dispatch(betslipActions.focusInputField({ betKey, inputField, isFocused: isNowFocused }));
  }
  return (
    <Box fill>
      <Row
        height={44}
        alignChildren="center"
        paddingX="base"
        gap="smaller"
        borderRadius={4}
        borderWidth={1}
        borderColor={hasError ? 'live' : isFocused ? 'primary' : 'internal'}
        backgroundColor={isDisabled ? 'disabled' : 'content'}
      >
        <Text fontSize="smallcopy" color="subCopy">
          {label}
        </Text>
        <Text fill textAlign="right" color={text ? 'copy' : 'hint'}>
          $
        </Text>
        <TextInput
          value={text}
          placeholder="0.00"
          keyboardType="decimal-pad"
          disabled={isDisabled}
          fontVariation="bold"
          style={{ minWidth: 48, maxWidth: 90, height: 44, padding: 0, outlineWidth: 0, outlineStyle: 'solid' }}
          accessibilityLabel={`${betName}, ${label}`}
          onFocus={() => focus(true)}
          onBlur={() => focus(false)}
          onChangeText={(typed) =>
            dispatch(
              betslipActions.changeBetFieldByUser({
                betKey,
                inputField,
                text: withoutDecoration(typed),
                decimalOdds,
              }),
            )
          }
        />
      </Row>
      {entry?.error ? (
        <Text fontSize="subtitle" color="error" marginTop={2}>
          {entry.error}
        </Text>
      ) : null}
    </Box>
  );
}
