import { Box, type BoxProps } from './Box';

/** A surface that stands out from the page. */
export function Card(props: BoxProps) {
  return (
    <Box
      bg="backgroundSurface"
      borderStyle="solid"
      borderWidth="borderWidth010"
      borderColor="borderSubtle"
      borderRadius="borderRadius030"
      {...props}
    />
  );
}

/** The content area of a `Card`. */
export const CardContent = (props: BoxProps) => <Box p="space4" {...props} />;

const equalColumns = (count: number) => `repeat(${count}, minmax(0, 1fr))`;

interface GridProps extends Omit<BoxProps, 'css'> {
  columns?: number;
}

/** Its children in equal columns. */
export function Grid({ columns = 2, ...props }: GridProps) {
  return <Box display="grid" css={{ gridTemplateColumns: equalColumns(columns) }} {...props} />;
}

/** The columns of a page: four on a phone, twelve where there is room. */
export function LayoutGrid(props: Omit<BoxProps, 'css'>) {
  const css = { gridTemplateColumns: [equalColumns(4), equalColumns(4), equalColumns(12)] };
  return (
    <Box
      display="grid"
      gap="space4"
      px="space4"
      width="100%"
      maxWidth="maxContentWidth"
      mx="auto"
      css={css}
      {...props}
    />
  );
}

export const Image = (props: BoxProps) => <Box as="img" maxWidth="100%" {...props} />;
