/*
 * Lays out children with flexbox by turning short props such as `align` and `justify` into the
 * style props of `Box`.
 */
import { styleUtils } from '../../styles/styleUtils';
import type { BoxStyleProps } from '../styles/boxStyleProps';
import { Box, type BoxProps } from './Box';

export interface FlexProps extends BoxProps {
  direction?: BoxStyleProps['flexDirection'];
  align?: string;
  justify?: string;
  /** False keeps one line. */
  wrap?: boolean;
}

/**
 * Missing or empty values skip the conversion.
 */
const flexValueOf = (value: string | undefined) => value && styleUtils.convertFlexValue(value);

/** Children in a row or column, a token's gap apart. */
export function Flex({ direction = 'row', align, justify, wrap = false, ...props }: FlexProps) {
  // Further props are spread last, so a caller's `display` or `alignItems` wins over these.
  return (
    <Box
      display="flex"
      flexDirection={direction}
      flexWrap={wrap ? 'wrap' : 'nowrap'}
      alignItems={flexValueOf(align)}
      justifyContent={flexValueOf(justify)}
      {...props}
    />
  );
}
