/*
 * Splits its props in two: the open state and `disabled` go to the provider, from which trigger
 * and panel read them, and the rest, `id` included, goes to the box.
 */
import { Box, type BoxProps } from '../layout/Box';
import { CollapsibleProvider, type CollapsibleControl } from './CollapsibleProvider';

export interface CollapsibleProps extends CollapsibleControl, BoxProps {}

/** Holds a `CollapsibleTrigger` and the `CollapsiblePanel` that it shows and hides. */
export function Collapsible({ defaultOpen, open, onOpenChange, disabled, children, ...props }: CollapsibleProps) {
  return (
    <CollapsibleProvider defaultOpen={defaultOpen} open={open} onOpenChange={onOpenChange} disabled={disabled}>
      <Box {...props}>{children}</Box>
    </CollapsibleProvider>
  );
}
