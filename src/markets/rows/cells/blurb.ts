interface BlurbCut {
  hasMoreBlurbs: boolean;
  characterLimit: number;
  text: string | undefined;
}

const getBlurbIsLong = ({ characterLimit, text }: BlurbCut) => (text?.length ?? 0) > characterLimit;

export const getShouldShowMore = (cut: BlurbCut) => getBlurbIsLong(cut) || cut.hasMoreBlurbs;

/** The first text of a market, cut where it is too long. The dots also say that there are other texts. */
export function getFormattedBlurb(cut: BlurbCut): string | undefined {
  const { text, characterLimit } = cut;
  if (!text || !getShouldShowMore(cut)) return text;
  return `${getBlurbIsLong(cut) ? text.slice(0, characterLimit) : text}...`;
}
