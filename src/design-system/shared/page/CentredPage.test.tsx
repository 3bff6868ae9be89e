/*
 * Puts CentredPage in a box whose height a button switches between 400 and 120, and checks that
 * the picture goes and comes back while the words stay. The way back matters as much, since the
 * page must remember how high it was with its picture.
 */
import { useState } from 'react';
import { Button } from 'react-native';
import { expect, test } from 'vitest';
import { renderInApp } from '#/testing/renderInApp';
import { Box } from '../../sportsbook/layout/Box';
import { Text } from '../../sportsbook/text/Text';
import { CentredPage } from './CentredPage';

function PageOverBetslip() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Box>
      <Box height={isOpen ? 120 : 400}>
        <CentredPage picture={<Box width={160} height={160} testID="picture" />}>
          <Text>You’re offline</Text>
        </CentredPage>
      </Box>
      <Button title="Betslip" onPress={() => setIsOpen(!isOpen)} />
    </Box>
  );
}

test('the picture leaves a page that becomes too low for it, and is back with the room', async () => {
  const { screen } = await renderInApp(<PageOverBetslip />);
  const picture = screen.getByTestId('picture');
  const betslip = screen.getByRole('button', { name: 'Betslip' });
  await expect.element(picture).toBeVisible();
  await betslip.click();
  await expect.element(picture).not.toBeInTheDocument();
  await expect.element(screen.getByText('You’re offline')).toBeVisible();
  // The picture alone is 160 high, so it cannot fit into 120 but has room again in 400.
  await betslip.click();
  await expect.element(picture).toBeVisible();
});
