import type { ReactNode } from 'react';
import { ArrowsChevronDown } from '../icons/iconSet';
import { Box, type Css } from '../layout/Box';
import { Flex } from '../layout/Flex';
import { Field, type FieldProps } from './Field';

interface SelectFieldProps extends FieldProps {
  /** `option` elements. */
  children?: ReactNode;
}

/** Some browsers draw the list on white, whatever the colour of the text. */
const optionCss: Css = ({ colors }) => ({
  '& option': { color: colors.contentDefault, backgroundColor: colors.backgroundSurface },
});

/** One choice of a list that the browser shows. */
export const SelectField = ({ children, ...props }: SelectFieldProps) => (
  <Field {...props}>
    {(inputProps, css) => (
      <Flex align="center" position="relative" color={inputProps.color}>
        <Box as="select" css={[css, optionCss]} {...inputProps} pr="space6">
          {children}
        </Box>
        <Box position="absolute" right={0} css={{ pointerEvents: 'none' }} aria-hidden>
          <ArrowsChevronDown />
        </Box>
      </Flex>
    )}
  </Field>
);
