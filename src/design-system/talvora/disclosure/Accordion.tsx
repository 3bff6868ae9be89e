import { Flex, type FlexProps } from '../layout/Flex';
import { AccordionProvider, type AccordionControl } from './AccordionProvider';

export type AccordionProps = AccordionControl & FlexProps;

/** Collapsible items under each other, of which one can be open, or several when `multiple`. */
export function Accordion({ children, multiple, defaultOpen, open, onOpenChange, ...props }: AccordionProps) {
  const control = { multiple, defaultOpen, open, onOpenChange } as AccordionControl;
  return (
    <AccordionProvider control={control}>
      <Flex direction="column" align="stretch" {...props}>
        {children}
      </Flex>
    </AccordionProvider>
  );
}
