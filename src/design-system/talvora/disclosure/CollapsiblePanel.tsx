/*
 * Wraps the children in a region that takes its name from the trigger, through ids built on the
 * same `uid`. The region itself stays when its content folds away.
 */
import { Box, type BoxProps } from '../layout/Box';
import { Collapse } from './Collapse';
import { useCollapsible } from './CollapsibleProvider';

/** What a collapsible shows and hides. */
export function CollapsiblePanel({ children, ...props }: BoxProps) {
  const { isOpen, uid } = useCollapsible();
  return (
    <Box id={`${uid}-panel`} aria-labelledby={`${uid}-trigger`} role="region" {...props}>
      <Collapse isOpen={isOpen}>{children}</Collapse>
    </Box>
  );
}
