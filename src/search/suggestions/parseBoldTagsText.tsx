import { Text } from '#/design-system/sportsbook/text/Text';

const EMPHASISED = /(<em>.*?<\/em>)/;

/** The pieces of a suggestion; what the customer has written stands out. */
export const parseBoldTagsText = (text: string) =>
  text.split(EMPHASISED).map((piece, index) => {
    const isBold = piece.startsWith('<em>') && piece.endsWith('</em>');
    return (
      <Text key={index} color="copy" fontVariation={isBold ? 'bold' : 'default'}>
        {isBold ? piece.slice(4, -5) : piece}
      </Text>
    );
  });

export const withoutBoldTags = (text: string) => text.replaceAll(/<\/?em>/g, '');
