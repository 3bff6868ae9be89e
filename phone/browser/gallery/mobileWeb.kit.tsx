/*
 * Displays the components of the browser design kit in their variants, sizes and states. Most
 * sections are plain functions that map over the lists of variants, sizes and intents inside a
 * Panel. TabsAndPills and Odds are components of their own because they hold state that their
 * controls change.
 */
import { useState, type ComponentProps } from 'react';
import {
  Avatar,
  BodyText,
  Box,
  Button,
  Checkbox,
  Collapse,
  DatePicker,
  FixedBanner,
  Flex,
  FloatingBanner,
  HeaderText,
  Icon,
  InlineMessage,
  LabelText,
  Loader,
  Pill,
  PillGroup,
  RadioButton,
  SelectField,
  SplitTag,
  Switch,
  Tab,
  Tabs,
  Tag,
  TextField,
  Toast,
  ToggleButtonPrimitive,
  useBreakpoint,
} from '#/design-system/browser-kit';
import * as iconSet from '#/design-system/browser-kit/icons/iconSet';
import type { GalleryKit } from './galleryTypes.ts';

/**
 * Each entry becomes a row of buttons, and also the label of the first button in that row.
 */
const variants = ['primary', 'secondary', 'tertiary', 'transparent', 'destructive', 'buttonLink'] as const;
/**
 * Shared by the checkboxes and the radio buttons, which show each size once.
 */
const sizes = ['lg', 'md', 'sm', 'xs'] as const;
/**
 * Each intent is drawn as a FloatingBanner, with its name written into the text.
 */
const intents = ['neutral', 'positive', 'important', 'info', 'alert', 'insight', 'verification'] as const;

/**
 * The common frame of the sections. The caller's props are spread last and so win over the
 * defaults: the icons pass direction row and gap space2, replacing column and space4.
 */
const Panel = (props: ComponentProps<typeof Flex>) => (
  <Flex
    direction="column"
    gap="space4"
    p="space4"
    bg="backgroundSurface"
    color="contentDefault"
    borderRadius="borderRadius030"
    {...props}
  />
);

/**
 * One selected id drives both tab strips and the first two pills, so a press in one place shows in
 * the others.
 */
function TabsAndPills() {
  // Ids are strings, and the tabs of the first strip use their position. Choosing Quarters sets 3,
  // which matches nothing in the shorter strip or among the pills, so those show no selection.
  const [selected, setSelected] = useState('0');
  // Spread into both Tabs, which keeps the two strips on the same value and the same setter.
  const choice = { selectedTab: selected, onTabSelect: setSelected };
  return (
    <Panel>
      <Tabs {...choice}>
        {['Popular', 'Player props', 'Halves', 'Quarters', 'Specials'].map((name, position) => (
          <Tab key={name} id={String(position)} description={position === 1 ? 'Points, rebounds' : undefined}>
            {name}
          </Tab>
        ))}
      </Tabs>
      <Box bg="coreNavyD4">
        <Tabs {...choice} equalTabs inverse>
          <Tab id="0">Box score</Tab>
          <Tab id="1">Play-by-play</Tab>
        </Tabs>
      </Box>
      <PillGroup>
        <Pill id="0" selected={selected === '0'} onClick={() => setSelected('0')}>
          All
        </Pill>
        <Pill id="1" selected={selected === '1'} count={3} onClick={() => setSelected('1')}>
          <Icon as={iconSet.GeneralScores} />
          Live
        </Pill>
        <Pill disabled count={2}>
          Off
        </Pill>
        <Pill large>Large</Pill>
      </PillGroup>
    </Panel>
  );
}

/**
 * Gathers the parts too small for a section of their own. The fold is controlled from here through
 * isOpen, while the toggle button keeps its own state: it gets only a starting value and passes
 * isSelected to its render function, along with the props that the Box must receive to act as the
 * button.
 */
function Odds() {
  // Starts unfolded, so the text inside is visible before the first press.
  const [isOpen, setIsOpen] = useState(true);
  // The name of the present window range, printed inside the fold. Resizing the window is the way
  // to try it, as with the text below it that is visible only from desktop width.
  const { current } = useBreakpoint();
  return (
    <Panel>
      <Flex wrap gap="space3" align="center">
        <Avatar />
        <Avatar src="data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg'/%3E" />
        <Loader />
        <Loader size="sm" />
        <Tag intent="positive">Native tag</Tag>
        <SplitTag label="New" intent="info">
          Boost
        </SplitTag>
      </Flex>
      <Button size="small" variant="secondary" label="Fold and unfold" onClick={() => setIsOpen(!isOpen)} />
      <Collapse expanded={isOpen}>
        <BodyText>The window is in the range {current}.</BodyText>
      </Collapse>
      <BodyText visibleFrom="desktop">Only on a desktop.</BodyText>
      <ToggleButtonPrimitive defaultSelected>
        {({ isSelected }, props) => (
          <Box {...props} p="space3">
            {isSelected ? 'Following' : 'Follow'}
          </Box>
        )}
      </ToggleButtonPrimitive>
    </Panel>
  );
}

/**
 * The stateful sections are given as component references, the rest as inline functions. The
 * checkboxes, radio buttons and switches mostly get default values and keep their own state, so
 * they react to presses with no handler here; of the sized radio buttons only md starts selected.
 */
export default {
  title: 'Mobile web',
  sections: {
    // Six variants in four forms, normal, small, disabled and loading, make 24 buttons. Two more
    // follow: one that fills the width and has a description and an icon, and one rendered as a
    // link.
    Buttons: () => (
      <Panel>
        {variants.map((variant) => (
          <Flex key={variant} gap="space2" align="center">
            <Button variant={variant} label={variant} />
            <Button variant={variant} size="small" label="Small" />
            <Button variant={variant} size="small" label="Off" disabled />
            <Button variant={variant} size="small" label="Busy" loading />
          </Flex>
        ))}
        <Button fill label="Place bet" description="To win $45.00" iconRight={<iconSet.ArrowsChevronRight />} />
        <Button as="a" href="#" variant="secondary" label="A link" iconLeft={<iconSet.GeneralAdd />} />
      </Panel>
    ),
    'Selection controls': () => (
      <Panel>
        {sizes.map((size) => (
          <Checkbox key={size} size={size} defaultChecked subtext="Within 10 per cent">
            Accept better odds ({size})
          </Checkbox>
        ))}
        <Checkbox indeterminate>Some legs</Checkbox>
        <Checkbox disabled defaultChecked>
          Fixed, see <a href="#terms">terms</a>
        </Checkbox>
        {sizes.map((size) => (
          <RadioButton
            key={size}
            size={size}
            defaultSelected={size === 'md'}
            label={`American (${size})`}
            subtext="+150"
          />
        ))}
        <RadioButton disabled selected label="The only choice" />
        <Switch defaultOn label="Notifications" />
        <Switch label="Before" labelPosition="left" />
        <Switch disabled label="Off for now" hideIcons />
      </Panel>
    ),
    // The three date pickers cover a helper text, an error in the condensed optional form, and the
    // disabled state.
    Fields: () => (
      <Panel>
        <DatePicker label="Date of birth" helperText="You must be 21 or over" />
        <DatePicker label="From" isCondensed isOptional errorMessage="Too far back" />
        <DatePicker label="Until" isDisabled />
        <TextField label="Promo code" placeholder="From an email" />
        <SelectField label="State">
          <option>New Jersey</option>
          <option>New York</option>
        </SelectField>
      </Panel>
    ),
    // The banners that map over the intents come first; the fixed banner, toast and inline message
    // follow with one intent each.
    Messages: () => (
      <Panel>
        {intents.map((intent) => (
          <FloatingBanner key={intent} intent={intent} title="Heads up." dismissable>
            Your {intent} news fits on two lines at most.
          </FloatingBanner>
        ))}
        <FixedBanner intent="info" title="Heads up." action="Details">
          New terms from Monday.
        </FixedBanner>
        <Toast intent="positive" title="Bet placed" action="View" onClick={() => undefined}>
          You&apos;ll find it in My Bets.
        </Toast>
        <InlineMessage intent="alert">The odds of one selection have changed.</InlineMessage>
      </Panel>
    ),
    'Tabs and pills': TabsAndPills,
    'Odds and ends': Odds,
    // Walks through all exports of the icon module, so a new icon appears here by itself, and
    // anything exported there must be a component. The entries of a module namespace come in
    // alphabetical order, not in the order of the source. The names contain no spaces, so they
    // need overflowWrap to break within the 72 wide column.
    Icons: () => (
      <Panel direction="row" wrap gap="space2">
        {Object.entries(iconSet).map(([name, Drawing]) => (
          <Flex key={name} direction="column" align="center" gap="space1" width={72}>
            <Drawing width={24} height={24} />
            <BodyText size="xs" color="contentSubtle" textAlign="center" css={{ overflowWrap: 'anywhere' }}>
              {name}
            </BodyText>
          </Flex>
        ))}
      </Panel>
    ),
    // The old and new odds are BodyText nested in BodyText, to show the strong and struck-through
    // styles in the middle of a sentence.
    Texts: () => (
      <Panel gap="space1">
        <HeaderText size={['md', 'xl']}>Boston at Denver</HeaderText>
        <BodyText>
          Boosted <BodyText strong>to +250</BodyText> <BodyText strikethrough>+200</BodyText>
        </BodyText>
        <LabelText>Tonight</LabelText>
      </Panel>
    ),
  },
} satisfies GalleryKit;
