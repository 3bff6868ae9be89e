import type { ReactNode } from 'react';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';

interface PromoBannerProps {
  title?: string;
  description?: string;
  icon: IconName;
  /** Behind the description. */
  link: ReactNode;
  /** A row under the texts. */
  children?: ReactNode;
  isDismissable?: boolean;
  onDismiss(): void;
}

/** Good news over the page's content. */
export const PromoBanner = ({
  title,
  description,
  icon,
  link,
  children,
  isDismissable,
  onDismiss,
}: PromoBannerProps) => (
  <Column
    paddingY="siblingSpace"
    gap="siblingSpace"
    backgroundColor="successSubtle"
    borderWidth={1}
    borderColor="success"
    borderRadius="default"
  >
    <Row gap="siblingSpace" paddingX="siblingSpace">
      <Icon name={icon} size={17} fill="heading" />
      <Column fill>
        <Text color="heading" fontVariation="bold" numberOfLines={2}>
          {title}
        </Text>
        <Row flexWrap="wrap" alignChildren="center" gap={4}>
          <Text shrink>{description}</Text>
          {link}
        </Row>
      </Column>
      {isDismissable && (
        <Touchable
          width={17}
          height={17}
          hitSlop={14}
          accessibilityRole="button"
          accessibilityLabel={QVLocalisedString('modal.closeButton.title')}
          onInteraction={onDismiss}
        >
          <Icon name="cross" size={17} fill="copy" />
        </Touchable>
      )}
    </Row>
    {children && <Row paddingX="base">{children}</Row>}
  </Column>
);
