/*
 * Shows the Talvora parts that tell the user something: tags, badges, pills, banners, messages,
 * toasts, progress bars and data chunks. Most sections loop over a list of intents and draw one
 * sample for each, then add a few special cases by hand. The pills alone keep state here, one
 * selection shared by several groups. The banners and toasts are drawn in place as ordinary
 * children, with no code here that opens or times them.
 */
import { useState, type ComponentProps } from 'react';
import {
  Badge,
  Box,
  DataChunk,
  FixedBanner,
  Flex,
  FloatingBanner,
  Icon,
  InlineMessage,
  Pill,
  PillGroup,
  ProgressBar,
  Tag,
  Toast,
} from '#/design-system/talvora';
import {
  ArrowsChevronRight,
  ColouredIconsFlame,
  GeneralStats,
  SportBasketball,
  TimeLive,
} from '#/design-system/talvora/icon/iconSet';
import type { GalleryKit } from './galleryTypes.ts';

const intents = ['neutral', 'positive', 'important', 'info', 'alert', 'insight', 'verification'] as const;
/**
 * Lacks 'verification', which the other list has, so the tags come in six rows while banners,
 * messages, toasts and progress bars come in seven.
 */
const tagIntents = ['neutral', 'positive', 'important', 'info', 'alert', 'insight'] as const;

/**
 * The children arrive within `props`, so the spread is what fills the panel; standing last, it
 * also lets a caller override the defaults.
 */
const Panel = (props: ComponentProps<typeof Box>) => (
  <Box bg="backgroundSurface" p="space4" gap="space3" borderRadius="borderRadius030" {...props} />
);

function Pills() {
  // Names the selected pill for all three groups: pressing 'Live' in one selects it in the others
  // too.
  const [selected, setSelected] = useState('All');
  // A plain function called during render, not a component. Declared as a component in here, it
  // would be a new type on each render, and React would remount the pills at every press. The
  // counts are 0, 3 and 6, from `position * 3`, so a zero count is shown as well; only position 1
  // gets an icon.
  const pills = (props: { inverse?: boolean; large?: boolean }) => (
    <PillGroup wrap>
      {['All', 'Live', 'Lost'].map((name, position) => (
        <Pill
          key={name}
          id={name}
          selected={name === selected}
          count={position * 3}
          onPress={() => setSelected(name)}
          {...props}
        >
          {position === 1 && <Icon as={TimeLive} />}
          {name}
        </Pill>
      ))}
      <Pill disabled count={2} {...props}>
        Off
      </Pill>
    </PillGroup>
  );
  return (
    <Panel>
      {pills({})}
      {pills({ large: true })}
      <Box bg="coreNavyD4" p="space3">
        {pills({ inverse: true })}
      </Box>
      <Pill label="Basketball">
        <Icon as={SportBasketball} customIcon color="coreRed" />
        With its own icon
      </Pill>
    </Panel>
  );
}

/**
 * The badge values cover zero, one to four digits and a word, with 999 and 1000 next to each other
 * to show the step to a fourth digit. In the fixed banners, `onPress` returns undefined: the
 * action can be pressed but changes nothing.
 */
export default {
  title: 'Talvora messages',
  sections: {
    'Tags and badges': () => (
      <Panel>
        {tagIntents.map((intent) => (
          <Flex key={intent} wrap gap="space2" align="center">
            <Tag intent={intent}>
              <Icon as={ColouredIconsFlame} />
              {intent}
            </Tag>
            <Tag intent={intent} variant="outline">
              outline
            </Tag>
            <Tag intent={intent} variant="subtle">
              subtle
            </Tag>
            <Tag intent={intent} size="regular">
              regular
              <Icon as={GeneralStats} />
            </Tag>
          </Flex>
        ))}
        <Flex gap="space2">
          {[0, 7, 42, 999, 1000, 'new'].map((value) => (
            <Badge key={value} value={value} />
          ))}
          <Badge value={7} disabled />
        </Flex>
      </Panel>
    ),
    Pills,
    'Fixed banners': () => (
      <Box gap="space2">
        {intents.map((intent) => (
          <FixedBanner key={intent} intent={intent} title="Heads up." action="Details" onPress={() => undefined}>
            Your {intent} news fits on two lines at most.
          </FixedBanner>
        ))}
      </Box>
    ),
    'Floating banners': () => (
      <Panel>
        {intents.map((intent) => (
          <FloatingBanner key={intent} intent={intent} title="Heads up." dismissable>
            Your {intent} news fits on two lines at most.
          </FloatingBanner>
        ))}
        <FloatingBanner hideIcon>Without an icon and a cross.</FloatingBanner>
      </Panel>
    ),
    'Inline messages': () => (
      <Panel>
        {intents.map((intent) => (
          <InlineMessage key={intent} intent={intent}>
            The odds of one {intent} selection have changed.
          </InlineMessage>
        ))}
      </Panel>
    ),
    // The last toast passes an icon element as `action` where the others pass text, and has no
    // title.
    Toasts: () => (
      <Panel>
        {intents.map((intent) => (
          <Toast key={intent} intent={intent} title="Bet placed" action="View">
            You'll find it in My Bets.
          </Toast>
        ))}
        <Toast action={<ArrowsChevronRight />}>One line.</Toast>
      </Panel>
    ),
    // Values climb by ten from 25, so the seven intents end at 25 + 6 * 10 = 85; a ninth would
    // reach 105. Odd positions get 'lg' and even ones 'md', beginning with 'md'.
    Progress: () => (
      <Panel>
        {intents.map((intent, position) => (
          <ProgressBar key={intent} intent={intent} value={25 + position * 10} size={position % 2 ? 'lg' : 'md'} />
        ))}
        <ProgressBar disabled value={50} />
      </Panel>
    ),
    'Data chunks': () => (
      <Panel>
        <Flex wrap gap="space6">
          {(['xl', 'lg', 'md', 'sm', 'xs'] as const).map((size) => (
            <DataChunk key={size} size={size} label="Wins">
              12
            </DataChunk>
          ))}
          <DataChunk justification="right" label="To the right">
            $5.00
          </DataChunk>
        </Flex>
      </Panel>
    ),
  },
} satisfies GalleryKit;
