import { Box } from '../layout/Box';
import { Field, type FieldProps } from './Field';

/** One line of text to fill in. */
export const TextField = (props: FieldProps) => (
  <Field {...props}>{(inputProps, css) => <Box as="input" css={css} {...inputProps} />}</Field>
);
