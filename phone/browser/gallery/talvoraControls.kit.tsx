/*
 * Shows the Talvora controls, from buttons to tabs, in a gallery kit with one component per
 * section. Every section lays its samples out in the same panel. Where a control can be operated,
 * a `useState` in its section feeds the value in and takes the change back, and often several
 * samples share that one value, so operating one moves the others. Disabled samples stand outside
 * that state and keep their fixed props. The collapsible parts hold their open state themselves,
 * and the chevron reads it through a hook.
 */
import { useState, type ComponentProps } from 'react';
import {
  Accordion,
  AccordionItem,
  AccordionItemContent,
  AccordionItemControl,
  BodyText,
  Box,
  Button,
  Checkbox,
  Collapsible,
  CollapsiblePanel,
  CollapsibleTrigger,
  Flex,
  Icon,
  RadioButton,
  Switch,
  Tab,
  Tabs,
  TextField,
  useCollapsible,
} from '#/design-system/talvora';
import {
  ArrowsChevronDown,
  ArrowsChevronRight,
  ArrowsChevronUp,
  GeneralAdd,
  GeneralShareIOS,
} from '#/design-system/talvora/icon/iconSet';
import type { GalleryKit } from './galleryTypes.ts';

/**
 * `as const` keeps the literal types, so `variant` is checked against what Button accepts; a plain
 * array would widen to `string`. The same holds for `sizes`.
 */
const variants = ['primary', 'secondary', 'tertiary', 'transparent', 'destructive', 'buttonLink'] as const;
const sizes = ['lg', 'md', 'sm', 'xs'] as const;

/**
 * The spread comes last so that a caller can override the defaults or add to them, as the tab bars
 * do with `px={0}` and the radio buttons with their role. It carries the children as well: without
 * it the panels would be empty.
 */
const Panel = (props: ComponentProps<typeof Box>) => (
  <Box bg="backgroundSurface" p="space4" gap="space4" borderRadius="borderRadius030" {...props} />
);

/**
 * Six variants with four buttons each make 24 samples, followed by five that fill the width and
 * try descriptions, icons, loading and a label too long for one line.
 */
function Buttons() {
  return (
    <Panel>
      {variants.map((variant) => (
        <Flex key={variant} gap="space2" align="center">
          <Button variant={variant} label={variant} />
          <Button variant={variant} size="small" label="Small" />
          <Button variant={variant} size="small" label="Off" disabled />
          <Button variant={variant} size="small" label="Busy" loading />
        </Flex>
      ))}
      <Button fill label="Place bet" description="To win $45.00" iconRight={<ArrowsChevronRight />} />
      <Button fill loading label="Place bet" description="To win $45.00" />
      <Button fill size="small" variant="secondary" label="Share" description="With friends" />
      <Button fill variant="tertiary" label="Add to betslip" iconLeft={<GeneralAdd />} />
      <Button
        fill
        variant="secondary"
        label="A label that is longer than the phone is wide goes on to the next line"
        iconLeft={<GeneralShareIOS />}
      />
    </Panel>
  );
}

function Checkboxes() {
  // One boolean serves all four sizes, so ticking any of them ticks the rest. The three checkboxes
  // below have no handler and don't follow it.
  const [checked, setChecked] = useState(true);
  return (
    <Panel>
      {sizes.map((size) => (
        <Checkbox key={size} size={size} checked={checked} onChange={setChecked} subtext="Within 10 per cent">
          Accept better odds ({size})
        </Checkbox>
      ))}
      <Checkbox indeterminate>Some legs</Checkbox>
      <Checkbox disabled>Not available</Checkbox>
      <Checkbox disabled checked subtext="Set by your state">
        A longer label that needs two lines to say what is always on and can't be changed here
      </Checkbox>
    </Panel>
  );
}

function RadioButtons() {
  // Holds the size that is chosen. As each button compares its own size with it, exactly one of
  // the four is selected; a start value outside `sizes` would leave them all empty.
  const [selected, setSelected] = useState<string>('md');
  return (
    <Panel accessibilityRole="radiogroup">
      {sizes.map((size) => (
        <RadioButton
          key={size}
          size={size}
          label={`American odds (${size})`}
          subtext="+150"
          selected={size === selected}
          onChange={() => setSelected(size)}
        />
      ))}
      <RadioButton disabled label="Not available" />
      <RadioButton disabled selected label="The only choice" />
    </Panel>
  );
}

function Switches() {
  const [on, setOn] = useState(true);
  // The second switch shows the opposite of the others and negates again on the way back. With
  // `on` true it is off; turning it on calls `setOn(false)`, which turns the first and third off.
  return (
    <Panel>
      <Switch on={on} onChange={setOn} label="Notifications" />
      <Switch on={!on} onChange={(isOn) => setOn(!isOn)} label="Label before" labelPosition="left" />
      <Switch on={on} onChange={setOn} label="Hidden" labelPosition="hidden" />
      <Switch disabled label="Off for now" />
      <Switch disabled on label="On for good" />
    </Panel>
  );
}

function Fields() {
  // Belongs to the first field alone, which is controlled: what is typed shows because
  // `onChangeText` stores it and `value` returns it. The other fields get at most a `defaultValue`
  // to start from.
  const [text, setText] = useState('');
  return (
    <Panel>
      <TextField label="First name" placeholder="As on your card" value={text} onChangeText={setText} />
      <TextField label="Promo code" isOptional helperText="From an email or a friend" />
      <TextField label="Deposit" defaultValue="5" errorMessage="The least deposit is $10" />
      <TextField label="State" isDisabled defaultValue="New Jersey" helperText="From your location" />
      <TextField label="Condensed" isCondensed helperText="With less room" />
    </Panel>
  );
}

/**
 * A component of its own because the hook has to run below the collapsible whose state it reads;
 * called in `Disclosures`, it would run above. Taking no props, it fits both the single trigger
 * and the accordion controls.
 */
function Chevron() {
  const { isOpen } = useCollapsible();
  return <Icon as={isOpen ? ArrowsChevronUp : ArrowsChevronDown} size="md" />;
}

/**
 * The questions double as React keys and as accordion item ids, so each must be unique. They
 * appear in the order written here.
 */
const answers = {
  'When is my bet settled?': 'As soon as the result is official, mostly within minutes.',
  'Can I cash out?':
    'While the button shows on your bet. The price moves with the game, so it may be gone a second later.',
  'What is a parlay?': 'Several bets in one: all have to win.',
};

function Disclosures() {
  return (
    <Panel>
      <Collapsible defaultOpen>
        <CollapsibleTrigger>
          <Flex justify="space-between" py="space3">
            <BodyText strong>Terms and conditions</BodyText>
            <Chevron />
          </Flex>
        </CollapsibleTrigger>
        <CollapsiblePanel>
          <BodyText color="contentSubtle">21 and over. Present in a state where it is offered.</BodyText>
        </CollapsiblePanel>
      </Collapsible>
      <Accordion>
        {Object.entries(answers).map(([question, answer]) => (
          <AccordionItem key={question} id={question} borderTopWidth={1} borderColor="borderSubtle">
            <AccordionItemControl>
              <Flex justify="space-between" align="center" py="space3">
                <BodyText strong>{question}</BodyText>
                <Chevron />
              </Flex>
            </AccordionItemControl>
            <AccordionItemContent>
              <BodyText color="contentSubtle" pb="space3">
                {answer}
              </BodyText>
            </AccordionItemContent>
          </AccordionItem>
        ))}
      </Accordion>
    </Panel>
  );
}

function TabBars() {
  // Shared by all three bars, so a tap on '1' selects the second tab in each. Tab ids are strings,
  // hence '0' and not 0. Only the first bar has a '2'; while that is chosen, the other two are
  // given an id that none of their tabs carries.
  const [selected, setSelected] = useState('0');
  const choice = { selectedTab: selected, onTabSelect: setSelected };
  return (
    <Panel px={0}>
      <Tabs {...choice}>
        <Tab id="0">Popular</Tab>
        <Tab id="1" description="Points, rebounds">
          Player props
        </Tab>
        <Tab id="2">Halves</Tab>
      </Tabs>
      <Tabs {...choice} equalTabs>
        <Tab id="0">Box score</Tab>
        <Tab id="1">Play-by-play</Tab>
      </Tabs>
      <Box bg="coreNavyD4">
        <Tabs {...choice} equalTabs inverse>
          <Tab id="0">Box score</Tab>
          <Tab id="1">Play-by-play</Tab>
        </Tabs>
      </Box>
    </Panel>
  );
}

/**
 * Shorthand entries take the function's name as section title, so renaming `Buttons` or `Fields`
 * changes what the gallery lists.
 */
export default {
  title: 'Talvora controls',
  sections: {
    Buttons,
    Checkboxes,
    'Radio buttons': RadioButtons,
    Switches,
    Fields,
    Disclosures,
    Tabs: TabBars,
  },
} satisfies GalleryKit;
