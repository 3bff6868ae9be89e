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
      css={[
        {
          gridTemplateRows: expanded ? '1fr' : '0fr',
          // An open one within a folded one stays hidden with it.
          visibility: expanded ? 'inherit' : 'hidden',
          transition: `grid-template-rows ${TRANSITION}, visibility ${TRANSITION}`,
        },
        css,
      ]}
      {...props}
    >
      <Box overflow="hidden" minHeight={0}>
        {children}
      </Box>
    </Box>
  );
}
