/*
 * Shows a main text and a second one as labels of the control whose id it is given. The element
 * around both has the id that Checkbox puts in aria-labelledby, so both are read as the control's
 * name.
 */
import type { ReactNode } from 'react';
import { getLabelTextSize, isRoomy, type SelectionControlSize } from '../../talvora/inputs/selectionControlSizes';
import { Flex, type FlexProps } from '../layout/Flex';
import { BodyText, LabelText } from '../text/texts';

interface ControlTextsProps extends Omit<FlexProps, 'size' | 'label'> {
  /** The control that the texts name. */
  controlId: string;
  size: SelectionControlSize;
  /**
   * Changes colours and cursor only; the labels still pass on a press, and the control has to
   * refuse it.
   */
  disabled: boolean;
  /**
   * May be empty; then only the subtext is drawn, if there is one.
   */
  label: ReactNode;
  subtext?: string;
}

/** The texts beside a check box or a radio button; a press on them is one on the control. */
export function ControlTexts({ controlId, size, disabled, label, subtext, ...props }: ControlTextsProps) {
  const cursor = disabled ? 'not-allowed' : 'pointer';
  return (
    <Flex
      id={`${controlId}-label`}
      direction="column"
      css={({ colors }) => ({ '& a': { color: disabled ? 'inherit' : colors.contentLink, textDecoration: 'none' } })}
      {...props}
    >
      {label && (
        <BodyText
          as="label"
          htmlFor={controlId}
          size={size === 'xs' ? 'sm' : size}
          color={disabled ? 'contentDisabled' : 'contentDefault'}
          mt={isRoomy(size) ? 'space025' : 'space0'}
          cursor={cursor}
        >
          {label}
        </BodyText>
      )}
      {subtext && (
        <LabelText
          as="label"
          htmlFor={controlId}
          size={getLabelTextSize(size)}
          color={disabled ? 'contentDisabled' : 'contentSubtle'}
          cursor={cursor}
        >
          {subtext}
        </LabelText>
      )}
    </Flex>
  );
}
