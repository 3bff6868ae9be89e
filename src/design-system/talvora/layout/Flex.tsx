/*
 * Lays out children in a row or column by turning short layout props into the style props of a
 * box. The two alignment helpers are exported because `Stack` reads the same props.
 */
import type { FlexStyle } from 'react-native';
import { styleUtils } from '../../styles/styleUtils';
import { type BoxProps, useBox } from './Box';

type Along = 'start' | 'end' | NonNullable<FlexStyle['justifyContent']>;
type Across = 'start' | 'end' | NonNullable<FlexStyle['alignItems']>;

export interface FlexProps extends BoxProps {
  direction?: FlexStyle['flexDirection'];
  wrap?: boolean;
  align?: Across;
  justify?: Along;
}

/**
 * Without a value the result is undefined and no alignment is set.
 */
export const alignItemsOf = (align: Across | undefined) =>
  align && (styleUtils.convertFlexValue(align) as FlexStyle['alignItems']);
export const justifyContentOf = (justify: Along | undefined) =>
  justify && (styleUtils.convertFlexValue(justify) as FlexStyle['justifyContent']);

/** Children in a row or column, a token's gap apart. */
export function Flex({ direction = 'row', wrap = false, align, justify, ...props }: FlexProps) {
  // `useBox` is called as a hook, so it has to run on every draw. Props spread last win over
  // these: an explicit `flexShrink` replaces the 0 of a wrapping row or the 1 of any other.
  return useBox({
    display: 'flex',
    flexDirection: direction,
    flexWrap: wrap ? 'wrap' : 'nowrap',
    flexShrink: wrap ? 0 : 1,
    alignItems: alignItemsOf(align),
    justifyContent: justifyContentOf(justify),
    ...props,
  });
}
