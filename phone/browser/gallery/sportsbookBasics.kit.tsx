/*
 * Shows the basic building blocks of the sportsbook design: texts, cards, gradients, fields,
 * banners and a few small parts. Nearly all sections are fixed markup made from short lists, so a
 * variant is added by extending a list. Toggles is the exception, with state that links its
 * switches, a button and a fading text. Handlers that have nothing to do in the gallery are empty
 * functions.
 */
import { useState } from 'react';
import { AlertBanner } from '#/design-system/sportsbook/banners/AlertBanner';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Card } from '#/design-system/sportsbook/cards/Card';
import { FullBleedCard } from '#/design-system/sportsbook/cards/FullBleedCard';
import {
  BottomShadowCell,
  FullShadowCell,
  MiddleShadowCell,
  TopShadowCell,
} from '#/design-system/sportsbook/cards/shadowCells';
import { DownloadNativeAppModal } from '#/betslip/dialogs/DownloadNativeAppModal';
import { JoinNowBanner } from '#/navigation/entry/JoinNowBanner';
import { HeaderDoneButton } from '#/navigation/headers/HeaderDoneButton';
import { Avatar } from '#/design-system/sportsbook/images/Avatar';
import { Checkbox } from '#/design-system/sportsbook/inputs/Checkbox';
import { Switch } from '#/design-system/sportsbook/inputs/Switch';
import { TextInput } from '#/design-system/sportsbook/inputs/TextInput';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { LinearGradient } from '#/design-system/sportsbook/layout/LinearGradient';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { AnimatableView } from '#/design-system/sportsbook/motion/AnimatableView';
import { StreamTag } from '#/design-system/shared/tags/StreamTag';
import { Heading } from '#/design-system/sportsbook/text/Heading';
import { HtmlText } from '#/design-system/sportsbook/text/HtmlText';
import { SmallText } from '#/design-system/sportsbook/text/SmallText';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { GalleryKit } from './galleryTypes.ts';

/**
 * As const keeps the literal names, which lets each serve both as a fontSize value and as the text
 * on show; a plain string array would lose that type. The order here is the order on the page.
 */
const fontSizes = ['tinylabel', 'tinycopy', 'smallcopy', 'default', 'subheading', 'title', 'modal', 'heading'] as const;
/**
 * The keys are the labels on the page and their order is the stacking order, so Top, Middle and
 * Bottom join into one block and Full follows by itself. The section compares the name with
 * 'Bottom' to put a gap after the block; renaming that key would push Full up against it.
 */
const cells = { Top: TopShadowCell, Middle: MiddleShadowCell, Bottom: BottomShadowCell, Full: FullShadowCell };

/**
 * Switches and the text field are controlled and show what the state says, while the checkboxes
 * get only an initialValue and look after themselves. That is why their handlers can be empty, and
 * why an empty handler on a switch would leave it stuck.
 */
function Toggles() {
  // One flag drives both switches, the button's label and the fade. It starts as true, so "Bet
  // placed" is visible and the button offers "Fade out". The disabled switch still follows the
  // flag when the other one or the button changes it.
  const [isOn, setIsOn] = useState(true);
  // Kept as a string because it is text being typed: parsing it to a number would turn "25.00"
  // into 25 and make it impossible to type "25." on the way to "25.5".
  const [wager, setWager] = useState('25.00');
  return (
    <Column gap="base" padding="base" backgroundColor="content">
      <Row alignChildren="center" contentDistribution="space-between">
        <Text>Accept better odds</Text>
        <StreamTag />
        <Switch checked={isOn} onValueChange={setIsOn} accessibilityLabel="Accept better odds" />
        <Switch checked={isOn} disabled onValueChange={setIsOn} accessibilityLabel="Not to be changed" />
      </Row>
      <Row alignChildren="center">
        <Checkbox initialValue onValueChange={() => undefined} accessibilityLabel="By 2s" />
        <Text>By 2s</Text>
        <Checkbox initialValue={false} onValueChange={() => undefined} accessibilityLabel="By 3s" />
        <Text>By 3s</Text>
      </Row>
      <Row borderWidth={1} borderColor="interactive" borderRadius="default" padding="small">
        <Text color="subCopy">Wager $</Text>
        <TextInput fill value={wager} onChangeText={setWager} keyboardType="decimal-pad" fontVariation="bold" />
      </Row>
      <Button
        text={isOn ? 'Fade out' : 'Fade in'}
        fill
        marginLeft={0}
        marginRight={0}
        onInteraction={() => setIsOn(!isOn)}
      />
      <AnimatableView isVisible={isOn} translateY={8}>
        <Text color="success">Bet placed</Text>
      </AnimatableView>
    </Column>
  );
}

/**
 * Toggles is passed as a component, so its state lives as long as its section is mounted. The
 * other sections are arrow functions without state.
 */
export default {
  title: 'Basics',
  sections: {
    // Each size is shown with bold and condensed text nested inside it, which reveals what a
    // nested text takes over from its parent. The explicit {' '} is needed because JSX drops the
    // line break between two elements, and the words would run together. HtmlText gets its markup
    // as one string, with two paragraphs, a bold word and a link to cover the tags it has to
    // handle.
    Texts: () => (
      <Column padding="base" gap="smaller" backgroundColor="content">
        <Heading>Boston at Denver</Heading>
        {fontSizes.map((fontSize) => (
          <Text key={fontSize} fontSize={fontSize}>
            {fontSize} <SmallText fontVariation="bold">bold</SmallText>{' '}
            <Text color="link" fontVariation="condensed">
              condensed
            </Text>
          </Text>
        ))}
        <HtmlText>{'<p>Turn on <b>Wi-Fi</b>.</p><p>Read <a href="https://help.example">our help</a>.</p>'}</HtmlText>
      </Column>
    ),
    'Cards and cells': () => (
      <Column gap="base">
        <Card padding="base" backgroundColor="content">
          <Text>Card</Text>
        </Card>
        <FullBleedCard padding="base" backgroundColor="content">
          <Text>Full-bleed card</Text>
        </FullBleedCard>
        <Column>
          {Object.entries(cells).map(([name, Cell]) => (
            <Cell key={name} padding="base" marginBottom={name === 'Bottom' ? 'base' : 0}>
              <Text>{name}</Text>
            </Cell>
          ))}
        </Column>
      </Column>
    ),
    // The angle comes from the position in the list: 0, 45, 90 and 135 degrees. Reordering the
    // names therefore changes the direction of each gradient too. The fill prop shares the row's
    // width among them, and the fixed height is needed as a gradient has no content to give it
    // one.
    Gradients: () => (
      <Row gap="siblingSpace">
        {(['appHeader', 'pulseBackground', 'rewardCard', 'rewardCardCasino'] as const).map((colors, index) => (
          <LinearGradient
            key={colors}
            fill
            height={60}
            borderRadius="default"
            colors={colors}
            useAngle
            angle={index * 45}
          />
        ))}
      </Row>
    ),
    'Fields and fades': Toggles,
    // The first banner has a message only; the second adds an action and a sentence long enough to
    // compete with it for room.
    Banners: () => (
      <Column gap="siblingSpace">
        <AlertBanner icon="warning" color="alert" message="You are offline" />
        <AlertBanner
          icon="locationPin"
          color="action"
          message="We can't confirm that you are in New Jersey, where you can bet"
          ctaText="Try again"
          ctaOnClick={() => undefined}
        />
        <JoinNowBanner />
      </Column>
    ),
    'Small parts': () => (
      <Row padding="base" gap="base" alignChildren="center" backgroundColor="primaryAccent">
        <Avatar size={48} />
        <Avatar size={32} />
        <HeaderDoneButton navigation={{ pop: () => undefined }} />
      </Row>
    ),
    'Get the app': () => (
      <DownloadNativeAppModal
        id="gallery"
        buttons={[
          { id: 'positive', text: 'Download Quorvel Sportsbook', style: 'primary' },
          { id: 'neutral', text: 'Maybe later', style: 'naked' },
        ]}
      />
    ),
  },
} satisfies GalleryKit;
