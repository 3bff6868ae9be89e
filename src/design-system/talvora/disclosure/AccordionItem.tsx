import { useAccordion } from './AccordionProvider';
import { Collapsible, type CollapsibleProps } from './Collapsible';

/** One item, which the accordion opens by its id. Without an id it stays closed. */
export function AccordionItem({ id, ...props }: CollapsibleProps) {
  const { isItemOpen, onItemToggle } = useAccordion();
  return <Collapsible id={id} open={isItemOpen(id)} onOpenChange={() => onItemToggle(id)} {...props} />;
}
