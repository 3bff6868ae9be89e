/*
 * Draws a card whose headline opens and closes the text below it. The open state lives in the
 * Collapsible, not here: the trigger changes it, the panel follows it, and one change handler
 * splits it into the two callbacks. The event's details sit inside the trigger, so they stay in
 * view when the text is closed and a press on them counts as well.
 */
import {
  BodyText,
  Card,
  Collapsible,
  CollapsiblePanel,
  CollapsibleTrigger,
  Flex,
  HeaderText,
  Icon,
  useCollapsible,
} from '#/design-system/talvora';
import { ArrowsChevronDown, ArrowsChevronUp } from '#/design-system/talvora/icon/generalIcons';
import type { BoxProps } from '#/design-system/talvora/layout/Box';
import { MiniEventInfo, type MiniEventInfoProps } from '../chips/MiniEventInfo';

interface KeyInsightProps extends Pick<BoxProps, 'width'> {
  title: string;
  bodyText: string;
  miniEventInfoProps: MiniEventInfoProps;
  onOpen: () => void;
  onClose: () => void;
}

/**
 * A component of its own because the hook takes the state from the Collapsible around it; called
 * in KeyInsight itself, it would run outside that.
 */
const Chevron = () => (
  <Icon as={useCollapsible().isOpen ? ArrowsChevronUp : ArrowsChevronDown} size="md" color="contentStrong" />
);

/** What is worth knowing before a bet on an event: the headline, and the story behind it when it is opened. */
export const KeyInsight = ({ width, title, bodyText, miniEventInfoProps, onOpen, onClose }: KeyInsightProps) => (
  <Card width={width}>
    <Collapsible onOpenChange={(isOpen) => (isOpen ? onOpen() : onClose())}>
      <CollapsibleTrigger p="space4" gap="space1">
        <Flex align="center" justify="space-between" gap="space2">
          <HeaderText size="sm" color="contentStrong" flexShrink={1}>
            {title}
          </HeaderText>
          <Chevron />
        </Flex>
        <MiniEventInfo {...miniEventInfoProps} />
      </CollapsibleTrigger>
      <CollapsiblePanel>
        <BodyText color="contentDefault" px="space4" pb="space4">
          {bodyText}
        </BodyText>
      </CollapsiblePanel>
    </Collapsible>
  </Card>
);
