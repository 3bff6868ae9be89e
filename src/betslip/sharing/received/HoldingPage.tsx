import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { HyperLinkAsButton } from '#/navigation/links/HyperLinkAsButton';

interface HoldingPageProps {
  copy: { header: string; linkDescription: string; deeplinkButton: { label: string; title: string } };
  /** Opens in the app what was shared. */
  link: string;
  onInteraction?: () => void;
}

/** Between a shared link and the app, for somebody who may not have the app yet. */
export function HoldingPage({ copy, link, onInteraction }: HoldingPageProps) {
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <Column fill alignChildren="center" contentPosition="center" padding="screenEdge" gap="base">
          <Icon name="mobileDeepLinkHolding" width={120} height={128} />
          <Text fontSize="title" fontVariation="bold" textAlign="center" accessibilityRole="header">
            {copy.header}
          </Text>
          <Text textAlign="center" lineHeight="large">
            {copy.linkDescription}
          </Text>
          <HyperLinkAsButton
            type="secondary"
            minHeight={44}
            href={link}
            text={copy.deeplinkButton.title}
            accessibilityLabel={copy.deeplinkButton.label}
            onInteraction={onInteraction}
          />
        </Column>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
