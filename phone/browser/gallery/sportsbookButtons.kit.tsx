/*
 * Draws the sportsbook buttons in fixed looks, as a gallery kit of four titled sections. Each
 * section is a function that returns elements, so its buttons are built when it is called and not
 * on import. The light and dark sections hand different lists of types to one shared helper, which
 * lays out a row per type. State exists in the disclosure alone; the looks of the other buttons
 * follow from the props written here.
 */
import { useState } from 'react';
import { RouteNames } from '#/config/routes/routeNames';
import { ArrowAction } from '#/design-system/sportsbook/buttons/ArrowAction';
import { BaseButton } from '#/design-system/sportsbook/buttons/BaseButton';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import type { ButtonType } from '#/design-system/sportsbook/buttons/buttonLooks';
import { Counter } from '#/design-system/sportsbook/buttons/Counter';
import { HyperLinkAsButton } from '#/navigation/links/HyperLinkAsButton';
import { IconAsButton } from '#/navigation/links/IconAsButton';
import { LinkAsButton } from '#/navigation/links/LinkAsButton';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { GalleryKit } from './galleryTypes.ts';

/**
 * The annotation makes a misspelt type a compile error, but a member newly added to `ButtonType`
 * has to be added here by hand before it shows.
 */
const types: ButtonType[] = ['primary', 'secondary', 'tertiary', 'tertiaryAlt', 'naked', 'qvPro', 'chooseYourReward'];
/**
 * 'primary' stands in both lists, so it can be compared on both grounds.
 */
const typesOnDark: ButtonType[] = ['nakedWhite', 'transparentWhite', 'primary'];

function Types({ shown }: { shown: ButtonType[] }) {
  // The type serves as label and as React key, so a list must not name one twice. `pressed` is
  // passed as a prop, which shows that look without a finger on the button.
  return shown.map((type) => (
    <Row key={type} gap="siblingSpace">
      <BaseButton fill type={type} text={type} paddingX="smaller" />
      <BaseButton fill type={type} text="Pressed" pressed paddingX="smaller" />
      <BaseButton fill type={type} text="Disabled" disabled paddingX="smaller" />
    </Row>
  ));
}

function Disclosure() {
  // ArrowAction gets its open state from here, beginning closed. The setter goes in directly, so
  // whatever `toggleSection` is called with becomes the next `expanded`.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <ArrowAction expanded={isOpen} toggleSection={setIsOpen}>
      <Text fontVariation="bold">Player props</Text>
    </ArrowAction>
  );
}

export default {
  title: 'Buttons',
  sections: {
    'Types: at rest, pressed, disabled': () => (
      <Column gap="siblingSpace" padding="small" backgroundColor="content">
        <Types shown={types} />
      </Column>
    ),
    'On a dark ground': () => (
      <Column gap="siblingSpace" padding="small" backgroundColor="primaryAccent">
        <Types shown={typesOnDark} />
        <Row contentPosition="center" gap="large">
          <IconAsButton
            route={RouteNames.DEPOSIT}
            backgroundColor="accountScreenDepositIconBackground"
            iconName="deposit"
            iconSize={17}
            text="Deposit"
          />
          <IconAsButton
            route={RouteNames.WITHDRAWALS}
            backgroundColor="accountScreenWithdrawIconBackground"
            iconName="withdraw"
            iconSize={17}
            text="Withdraw"
          />
        </Row>
      </Column>
    ),
    'Press wrappers': () => (
      <Column backgroundColor="content">
        <Button fill text="Place bet" subText="To win $45.50" icon="betslip" />
        <LinkAsButton fill type="secondary" route={RouteNames.MY_BETS} text="My bets" liveScoreCounter="99+" />
        <Row>
          <HyperLinkAsButton
            containerFill
            fill
            type="tertiary"
            href="https://help.example"
            text="Help"
            icon="newWindow"
          />
          <Button containerFill fill type="tertiaryAlt" text="A label too long for its half" marginLeft={0} />
        </Row>
      </Column>
    ),
    'Disclosure and counters': () => (
      <Column>
        <Disclosure />
        <Row padding="base" backgroundColor="content">
          {['1', '12', '99+'].map((count) => (
            <Counter key={count} counter={count} />
          ))}
        </Row>
      </Column>
    ),
  },
} satisfies GalleryKit;
