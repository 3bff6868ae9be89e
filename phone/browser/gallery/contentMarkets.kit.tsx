import { useEffect, useState } from 'react';
import { OddsButton } from '#/content-components/oddsButton/OddsButton';
import { OddsButtonVariant, OddsMovement } from '#/content-components/oddsButton/oddsButtonSchema';
import { OddsButtonGrid } from '#/content-components/oddsGrid/OddsButtonGrid';
import { OddsButtonGridHeader } from '#/content-components/oddsGrid/OddsButtonGridHeader';
import type { GridButton } from '#/content-components/oddsGrid/oddsButtonGridSchema';
import { Flex } from '#/design-system/talvora';
import { ContentPanel } from './ContentPanel.tsx';
import type { GalleryKit } from './galleryTypes.ts';

const nothing = () => undefined;
const { ACTIVE, DEFAULT, DISABLED } = OddsButtonVariant;

const buttons: GridButton[][] = [
  [
    { variant: DEFAULT, odds: '-110' },
    { variant: DEFAULT, odds: '-110', superText: '+3.5' },
    { variant: DEFAULT, odds: '+12000', superText: 'Over 224.5' },
    { variant: DEFAULT, odds: '1001.00', superText: 'O 1000.5' },
  ],
  [
    { variant: ACTIVE, odds: '-110' },
    { variant: ACTIVE, odds: '-110', superText: '+3.5' },
    { variant: ACTIVE, odds: '+120', superText: 'Over 224.5', subText: '$10 wins $12' },
    { variant: DEFAULT, odds: '+120', superText: 'Yes', subText: '$10 wins $12' },
  ],
  [
    { variant: DISABLED, odds: '' },
    { variant: DISABLED, odds: '-110', superText: '+3.5' },
  ],
];

const States = () => (
  <ContentPanel>
    {buttons.map((row, index) => (
      <Flex key={index} gap="space1">
        {row.map((button, column) => (
          <OddsButton key={column} {...button} onPress={nothing} />
        ))}
      </Flex>
    ))}
    <OddsButton variant={DEFAULT} odds="+650" subText="$10 wins $65.00" buttonWidth="full" onPress={nothing} />
    <OddsButton variant={ACTIVE} odds="+650" subText="$10 wins $65.00" buttonWidth="full" onPress={nothing} />
    <Flex gap="space1">
      {buttons.flatMap((row) =>
        row
          .slice(0, 2)
          .map((button) => (
            <OddsButton
              key={`${button.variant}-${button.superText}`}
              {...button}
              marketId="1"
              selectionId={1}
              useNativeRendering
              onPress={nothing}
            />
          )),
      )}
    </Flex>
  </ContentPanel>
);

/** Prices that go up and down, as they do while a game is on. */
function MovingPrices() {
  const [step, setStep] = useState(0);
  useEffect(() => {
    const timer = setInterval(() => setStep((last) => last + 1), 3000);
    return () => clearInterval(timer);
  }, []);
  const price = (start: number, direction: 1 | -1): GridButton => ({
    marketId: '1',
    selectionId: start,
    variant: start === 130 ? ACTIVE : DEFAULT,
    superText: 'Over 224.5',
    odds: `+${start + direction * (step % 2) * 5}`,
    oddsChange: (step % 2 === 1) === (direction === 1) ? OddsMovement.INCREASE : OddsMovement.DECREASE,
  });
  return (
    <ContentPanel>
      <OddsButtonGrid
        oddsButtonList={[[price(110, 1), price(120, -1), price(130, 1), { ...price(140, 1), superText: undefined }]]}
        onOddsButtonPress={nothing}
      />
    </ContentPanel>
  );
}

const Grid = () => (
  <ContentPanel>
    <OddsButtonGridHeader labels={['Spread', 'Money', 'Total']} />
  </ContentPanel>
);

export default {
  title: 'Content markets',
  sections: { 'Odds buttons': States, 'Moving prices': MovingPrices, Grid },
} satisfies GalleryKit;
