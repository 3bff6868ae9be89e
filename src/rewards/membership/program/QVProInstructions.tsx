import { StyleSheet } from 'react-native';
import { roomForText } from '#/config/theme/textScale';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { QVProInstruction } from '../../model/membershipContent';

const bottomUp = { start: { x: 0, y: 1 }, end: { x: 0, y: 0 } };

interface QVProInstructionsProps {
  header: string;
  backgroundImage?: { url: string };
  instructions?: QVProInstruction[];
}

/** How the membership works, step by step. */
export function QVProInstructions({ header, backgroundImage, instructions = [] }: QVProInstructionsProps) {
  if (instructions.length === 0) return null;
  return (
    <Column overflow="hidden">
      <Image src={backgroundImage?.url} resizeMode="cover" style={StyleSheet.absoluteFill} aria-hidden />
      <LinearGradient colors="qvProFade" {...bottomUp} height={32} />
      <Column paddingX="screenEdge">
        <Text color="copyDarkBackground" fontSize="largeModal" fontVariation="700" accessibilityRole="header">
          {header}
        </Text>
        {instructions.map(({ id, icon, content }) => (
          <Row key={id} minHeight={roomForText(96)} alignChildren="center" gap="large">
            <Image src={icon?.url} alt={icon?.alt} resizeMode="contain" style={styles.icon} />
            <Text shrink color="copyDarkBackground">
              {content}
            </Text>
          </Row>
        ))}
      </Column>
      <LinearGradient colors="qvProFade" height={32} />
    </Column>
  );
}

const styles = StyleSheet.create({ icon: { width: 50, height: 63 } });
