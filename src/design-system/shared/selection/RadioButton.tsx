/*
 * Draws one choice as a pressable row: a round mark, then a label or an element that the caller
 * supplies. Whether it is checked comes in as a prop, and a press only reports the item's id and
 * value, so the mark moves when the caller renders again with a new `isChecked`. An item with
 * `noInteraction` goes through the same component but loses its mark, its radio role and its
 * press.
 */
import type { ReactElement } from 'react';
import { Circle } from '../../sportsbook/layout/Circle';
import { Column } from '../../sportsbook/layout/Column';
import { Row } from '../../sportsbook/layout/Row';
import { Touchable } from '../../sportsbook/press/Touchable';
import type { BoxStyleProps } from '../../sportsbook/styles/styleProps';
import { Text } from '../../sportsbook/text/Text';

export type RadioId = string | number;

export interface RadioItem<Id extends RadioId = RadioId, Value = unknown> {
  id: Id;
  label?: string;
  value?: Value;
  disabled?: boolean;
  /** A line among the choices that is none itself: it has no circle. */
  noInteraction?: boolean;
}

interface RadioButtonProps<Id extends RadioId, Value> extends RadioItem<Id, Value> {
  /**
   * The value is undefined for an item that was given none.
   */
  onInteraction: (id: Id, value: Value | undefined) => void;
  /** Drawn in place of the label. */
  render?: ReactElement | null;
  isChecked?: boolean;
  bordered?: boolean;
  testID?: string;
}

export const BUTTON_SIZE = 17;
const DOT_SIZE = 7;

/**
 * Without borders a row only gets its distance to the next one, checked or not. In a bordered list
 * a plain line stays outside the blocks with a small margin, while a choice gets a block whose
 * border colour shows whether it is checked.
 */
function frameOf(isChecked: boolean, bordered: boolean, noInteraction: boolean): BoxStyleProps {
  if (!bordered) return { marginBottom: 'base' };
  if (noInteraction) return { marginBottom: 'small' };
  return {
    backgroundColor: 'content',
    borderWidth: 1,
    borderColor: isChecked ? 'tertiary' : 'default',
    padding: 'siblingSpace',
    marginRight: 'screenEdge',
    marginBottom: 'siblingSpace',
  };
}

/**
 * The outline is there only while unchecked; a checked mark has a filled ground with the smaller
 * dot on it instead.
 */
const Mark = ({ id, isChecked }: { id: RadioId; isChecked: boolean }) => (
  <Circle
    id={String(id)}
    size={BUTTON_SIZE}
    marginRight="siblingSpace"
    backgroundColor={isChecked ? 'radioChecked' : 'plain'}
    borderWidth={isChecked ? 0 : 1}
    borderColor="internal"
  >
    {isChecked && <Circle size={DOT_SIZE} backgroundColor="content" />}
  </Circle>
);

/** One of several choices. The caller keeps which one is checked. */
export function RadioButton<Id extends RadioId, Value = unknown>({
  id,
  value,
  label,
  render,
  onInteraction,
  isChecked = false,
  disabled = false,
  noInteraction = false,
  bordered = false,
  testID,
}: RadioButtonProps<Id, Value>) {
  // Both a disabled choice and a plain line refuse the press, but only the choice keeps its radio
  // role and state for screen readers. `render` falls back to the label when it is null as well as
  // when it is left out.
  return (
    <Touchable
      {...frameOf(isChecked, bordered, noInteraction)}
      borderRadius="default"
      testID={testID}
      hitSlop={{ top: 8, bottom: 8 }}
      accessible={!noInteraction}
      {...(!noInteraction && {
        accessibilityRole: 'radio',
        accessibilityState: { checked: isChecked, disabled },
        accessibilityLabel: label,
      })}
      disabled={disabled || noInteraction}
      onInteraction={() => onInteraction(id, value)}
    >
      <Row alignChildren="center">
        {!noInteraction && <Mark id={id} isChecked={isChecked} />}
        {render ?? (
          <Column shrink>
            <Row marginBottom="smallest">
              <Text shrink fontSize="default" color={disabled ? 'disabledCopy' : 'copy'}>
                {label}
              </Text>
            </Row>
          </Column>
        )}
      </Row>
    </Touchable>
  );
}
