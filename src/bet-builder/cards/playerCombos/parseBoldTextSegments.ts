interface TextSegment {
  text: string;
  isBold: boolean;
}

const boldRun = /(\*\*.*?\*\*)/;

/** "for **80+ yards** in the game" has a bold segment between two plain ones. */
export const parseBoldTextSegments = (text: string): TextSegment[] =>
  text
    .split(boldRun)
    .map((piece, index) =>
      index % 2 === 1 ? { text: piece.slice(2, -2), isBold: true } : { text: piece, isBold: false },
    )
    .filter((segment) => segment.text);
