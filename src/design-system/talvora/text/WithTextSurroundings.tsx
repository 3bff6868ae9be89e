import { useContext, type ReactNode } from 'react';
import { TextSurroundingsContext, type TextSurroundings } from './textSurroundings';

interface WithTextSurroundingsProps {
  text: TextSurroundings | undefined;
  children: ReactNode;
}

/** Hands a container's text colour and alignment down to the texts and drawings inside it. */
export function WithTextSurroundings({ text, children }: WithTextSurroundingsProps) {
  const outer = useContext(TextSurroundingsContext);
  if (!text) return children;
  const inner = { color: text.color ?? outer.color, textAlign: text.textAlign ?? outer.textAlign };
  return <TextSurroundingsContext value={inner}>{children}</TextSurroundingsContext>;
}
