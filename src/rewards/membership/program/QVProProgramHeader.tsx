import { StyleSheet } from 'react-native';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { QVProBenefit, QVProProgramPageContent } from '../../model/membershipContent';

const fromLeft = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

function QVProProgramListCard({ benefit }: { benefit: QVProBenefit }) {
  const { title, content, highlight, icon, iconBackground } = benefit;
  return (
    <Row alignChildren="center" borderRadius={8} overflow="hidden" backgroundColor="qvProBenefit">
      {iconBackground && (
        <>
          <Image src={iconBackground.url} resizeMode="cover" style={styles.artwork} aria-hidden />
          <LinearGradient colors="qvProBenefit" {...fromLeft} style={styles.shade} />
        </>
      )}
      <Column fill padding="base">
        <Text color="copyDarkBackground" fontSize="title" fontVariation="700">
          {title}
        </Text>
        <Text color="qvProSubtle">{content}</Text>
        {highlight && (
          <Text color="qvPro" fontVariation="700">
            {highlight}
          </Text>
        )}
      </Column>
      {icon && (
        <Column width={48} marginX="large">
          <Image
            src={icon.url}
            resizeMode="contain"
            style={{ width: 48, maxHeight: 48, aspectRatio: icon.width / icon.height }}
            aria-hidden
          />
        </Column>
      )}
    </Row>
  );
}

function QVProProgramTitle({ headerTop, headerBottom }: NonNullable<QVProProgramPageContent['header']>) {
  const line = { fontVariation: 'bold', textTransform: 'uppercase', letterSpacing: 5, textAlign: 'center' } as const;
  return (
    <Column alignChildren="center" paddingX="screenEdge">
      <Icon name="qvPro" width={135} height={88} />
      <Row alignChildren="center" contentPosition="center" gap="smaller">
        <Icon name="qvProScrollArrow" />
        <Column shrink accessibilityRole="header" accessible>
          <Text {...line} color="copyDarkBackground" fontSize="smallheading">
            {headerTop}
          </Text>
          <Text {...line} color="qvPro" fontSize="prominentCopy">
            {headerBottom}
          </Text>
        </Column>
        <Icon name="qvProScrollArrow" />
      </Row>
    </Column>
  );
}

/** What the membership is called, and what it gives. */
export function QVProProgramHeader({ header, benefits = [] }: Pick<QVProProgramPageContent, 'header' | 'benefits'>) {
  return (
    <Column overflow="hidden" paddingBottom="base" gap="base">
      <Image src={header?.headerBackgroundImage?.url} resizeMode="cover" style={StyleSheet.absoluteFill} aria-hidden />
      <QVProProgramTitle {...header} />
      {benefits.length > 0 && (
        <Column paddingX="screenEdge" gap="siblingSpace">
          {benefits.map((benefit) => (
            <QVProProgramListCard key={benefit.title} benefit={benefit} />
          ))}
        </Column>
      )}
    </Column>
  );
}

const styles = StyleSheet.create({
  artwork: { position: 'absolute', right: -5, top: 0, bottom: 0, width: 112 },
  shade: { position: 'absolute', right: 0, top: 0, bottom: 0, width: 140 },
});
