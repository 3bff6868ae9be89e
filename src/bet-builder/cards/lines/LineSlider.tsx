/*
 * Lets the customer pick a new value for a line with a slider and a number field that share one
 * draft. Dragging and typing change just the draft; letting go of the thumb or leaving the field
 * runs choose, which hands an accepted, changed value to the parent and then to the log. The line
 * itself belongs to the parent, so without a draft its value is what shows.
 */
import { useState } from 'react';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { LineOption } from '#/services/betBuilder/experienceDocuments';
import { hapticFeedback } from '#/shell/device/haptics';
import { AndroidSlider } from './AndroidSlider';
import { readLine } from './lineValues';
import { PlayerPropsSliderInput } from './PlayerPropsSliderInput';
import { SLIDER_HEIGHT } from './sliderProps';
import type { LogLineChange } from './useLogLineChange';

interface LineSliderProps {
  line: LineOption;
  /** What the line measures, and in which part of the game, for a screen reader. */
  templateName: string;
  period: string;
  onChange(value: number): void;
  logChange: LogLineChange;
}

/** Moves a line, by dragging or typing. Only the value that it ends on counts. */
export function LineSlider({ line, templateName, period, onChange, logChange }: LineSliderProps) {
  // A missing bound falls back to the value itself, as in readLine, so the slider and the check of
  // typed text share one range.
  const { value, min = value, max = value, increment = 1 } = line;
  const { textColors } = useStyleTheme();
  /** What the customer is about to choose. */
  const [draft, setDraft] = useState<string>();
  const [isInvalid, setIsInvalid] = useState(false);
  // The draft is text because half-typed input such as "24." has to survive a render; as a number
  // it would lose its point.
  const shown = draft ?? String(value);
  const accessibilityLabel = QVLocalisedString('obp.lineOption.sliderInputAccessibilityLabel', {
    templateName,
    period,
    selectedValue: shown,
  });

  function choose(chosen: number | undefined, method: 'slider' | 'input') {
    // Cleared before the checks, so that a refused or unchanged entry also gives way to the line's
    // own value.
    setDraft(undefined);
    if (chosen === undefined || chosen === value) return;
    onChange(chosen);
    logChange({ method, newLine: chosen });
  }
  return (
    <Column width="100%" paddingBottom="base">
      <Row width="100%" gap="base" alignChildren="center">
        <Column fill>
          <AndroidSlider
            min={min}
            max={max}
            increment={increment}
            value={readLine(shown, line) ?? value}
            lineColor={textColors.primary}
            onValueChange={(next) => setDraft(String(next))}
            onSlidingComplete={(chosen) => {
              choose(chosen, 'slider');
              hapticFeedback('impactLight');
            }}
            accessibilityLabel={accessibilityLabel}
            style={{ height: SLIDER_HEIGHT }}
          />
          <Row contentDistribution="space-between" aria-hidden>
            <Text fontSize="smallcopy" color="subCopy">
              {min}
            </Text>
            <Text fontSize="smallcopy" color="subCopy">
              {max}
            </Text>
          </Row>
        </Column>
        <PlayerPropsSliderInput
          value={shown}
          hasFraction={!Number.isInteger(min) || !Number.isInteger(increment)}
          isInvalid={isInvalid}
          onChange={(text) => {
            setDraft(text);
            setIsInvalid(false);
          }}
          onSubmit={() => {
            // With min 0.5, max 40.5 and increment 1, "25.5" is 25 whole steps and passes, while
            // "25" is 24.5 steps and is refused.
            const isAccepted = readLine(shown, line) !== undefined;
            setIsInvalid(!isAccepted);
            if (!isAccepted) logChange({ method: 'input', error: 'invalid_line' });
            return isAccepted;
          }}
          onLeave={() => {
            setIsInvalid(false);
            // An accepted "Done" ends here as well, because it takes the focus away; onSubmit
            // therefore just checks and chooses nothing. Text that readLine refuses is dropped.
            choose(readLine(shown, line), 'input');
          }}
          accessibilityLabel={accessibilityLabel}
        />
      </Row>
      {isInvalid && (
        <Text color="error" fontSize="smallcopy" textAlign="right" accessibilityRole="alert">
          {QVLocalisedString('obp.lineOption.invalid', { min, max })}
        </Text>
      )}
    </Column>
  );
}
