import { useState } from 'react';
import { EventNames } from '#/analytics';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { Accordion } from '#/design-system/talvora/disclosure/Accordion';
import { AccordionItem } from '#/design-system/talvora/disclosure/AccordionItem';
import { CollapsiblePanel } from '#/design-system/talvora/disclosure/CollapsiblePanel';
import { CollapsibleTrigger } from '#/design-system/talvora/disclosure/CollapsibleTrigger';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { QVProAccordionItem } from '../../model/membershipContent';
import { qvProAnalyticsThunk } from '../membershipAnalytics';

interface QVProAccordionProps {
  header: string;
  accordionItems?: QVProAccordionItem[];
}

/** Questions, of which one at a time shows its answer. */
export function QVProAccordion({ header, accordionItems = [] }: QVProAccordionProps) {
  const dispatch = useStoreDispatch();
  const [openId, setOpenId] = useState<string | null>(null);
  if (accordionItems.length === 0) return null;

  function open(id: string | null) {
    setOpenId(id);
    const index = accordionItems.findIndex((item) => item.id === id);
    const item = accordionItems[index];
    if (!item) return;
    dispatch(qvProAnalyticsThunk(EventNames.QV_PRO_FAQ_SELECTED, { position: index + 1, faq: item.title }));
  }
  return (
    <Column marginY="largePlus" gap="siblingSpace">
      <Column paddingX="screenEdge">
        <Text color="copyDarkBackground" fontSize="largeModal" fontVariation="700" accessibilityRole="header">
          {header}
        </Text>
      </Column>
      <Accordion open={openId} onOpenChange={open}>
        {accordionItems.map(({ id, title, content }) => (
          <AccordionItem key={id} id={id}>
            <Column paddingX="screenEdge" borderBottomWidth={1} borderColor="qvProAccordionBorder">
              <CollapsibleTrigger>
                <Row minHeight={48} paddingY="small" alignChildren="center" gap="siblingSpace">
                  <Column fill>
                    <Text color="copyDarkBackground" fontVariation="700">
                      {title}
                    </Text>
                  </Column>
                  <Icon name={id === openId ? 'arrowUp' : 'arrowDown'} size={16} fill="copyDarkBackground" />
                </Row>
              </CollapsibleTrigger>
              <CollapsiblePanel>
                <Column paddingBottom="base">
                  <Text color="qvProSubtle">{content}</Text>
                </Column>
              </CollapsiblePanel>
            </Column>
          </AccordionItem>
        ))}
      </Accordion>
    </Column>
  );
}
