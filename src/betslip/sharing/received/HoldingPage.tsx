import { CentredPage } from '#/design-system/shared/page/CentredPage';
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
        <CentredPage picture={<Icon name="mobileDeepLinkHolding" width={120} height={128} />}>
          <Text
            fontSize="title"
            fontVariation="bold"
            color="heading"
            textAlign="center"
            marginTop="base"
            accessibilityRole="header"
          >
            {copy.header}
          </Text>
          <Text textAlign="center" lineHeight="large" marginTop="siblingSpace" marginBottom="base">
            {copy.linkDescription}
          </Text>
          <Column minWidth={264}>
            <HyperLinkAsButton
              type="secondary"
              fill
              minHeight={44}
              marginLeft={0}
              marginRight={0}
              href={link}
              text={copy.deeplinkButton.title}
              accessibilityLabel={copy.deeplinkButton.label}
              onInteraction={onInteraction}
            />
          </Column>
        </CentredPage>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
