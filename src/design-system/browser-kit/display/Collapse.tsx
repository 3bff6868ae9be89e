import { Box, type BoxProps } from '../layout/Box';

interface CollapseProps extends BoxProps {
  expanded?: boolean;
}

const TRANSITION = '250ms cubic-bezier(0.4, 0, 0.2, 1)';

/** Unfolds its content to the height that it has. Folded content can be neither reached nor read. */
export function Collapse({ expanded = false, css, children, ...props }: CollapseProps) {
  return (
    <Box
      aria-hidden={!expanded}
      display="grid"
      {...props}
      css={[
        css,
        {
          gridTemplateRows: expanded ? '1fr' : '0fr',
          visibility: expanded ? 'visible' : 'hidden',
          transition: `grid-template-rows ${TRANSITION}, visibility ${TRANSITION}`,
        },
      ]}
    >
      <Box overflow="hidden" minHeight={0}>
        {children}
      </Box>
    </Box>
  );
}
