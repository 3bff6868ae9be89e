/*
 * Draws a browser date input inside Field, with the kit's calendar icon over the browser's own.
 * Field supplies the input's props and css through the function it is given.
 */
import { formatISO } from 'date-fns';
import { useState } from 'react';
import { TimeCalendar } from '../icons/iconSet';
import { Box } from '../layout/Box';
import { Flex } from '../layout/Flex';
import { Field, type FieldProps } from './Field';

const LINE_HEIGHT = 20;

/**
 * The browser's picker button is made transparent but not removed. The drawn icon lets pointer
 * events through, so a press on it can reach that button.
 */
const dateCss = {
  textTransform: 'uppercase',
  '&::-webkit-datetime-edit': { padding: 0 },
  '&::-webkit-calendar-picker-indicator': { opacity: 0 },
  '&::-webkit-date-and-time-value': { height: LINE_HEIGHT, padding: 0, textAlign: 'left' },
};

/** A day, as year, month and day ("2026-01-31"); today before the first choice. */
export function DatePicker({ css, ...props }: FieldProps) {
  // Worked out once per mount in local time, so a new render after midnight does not change the
  // default. A `defaultValue` in props replaces it.
  const [today] = useState(() => formatISO(new Date(), { representation: 'date' }));
  return (
    <Field defaultValue={today} css={css} {...props}>
      {(inputProps, inputCss) => (
        <Flex
          align="center"
          position="relative"
          css={({ colors }) =>
            props.isDisabled ? {} : { '&:hover > [aria-hidden]': { color: colors.contentLinkActive } }
          }
        >
          <Box as="input" type="date" css={[inputCss, dateCss]} {...inputProps} height={LINE_HEIGHT} flexGrow={1} />
          <Box
            aria-hidden
            position="absolute"
            right={0}
            color={props.isDisabled ? 'contentDisabled' : 'contentSubtle'}
            css={[{ pointerEvents: 'none' }, css]}
          >
            <TimeCalendar />
          </Box>
        </Flex>
      )}
    </Field>
  );
}
