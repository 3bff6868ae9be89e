interface TokensInUse {
  isSelected: boolean;
  numberOfTokens: number;
  /** How many bets beside this one have the reward. */
  usedElsewhere: number;
}

/** Whether a reward is spoken for, by the bet in question or by another one; of several tokens also how many are. */
export function describeTokensInUse({ isSelected, numberOfTokens, usedElsewhere }: TokensInUse): string | undefined {
  if (!isSelected && usedElsewhere === 0) return undefined;
  const word = QVLocalisedString(`generosity.betslip.${isSelected ? 'selectedTag' : 'inUseTag'}`);
  if (numberOfTokens === 1) return word;
  const amountInUse = usedElsewhere + (isSelected ? 1 : 0);
  return `${word} ${QVLocalisedString('generosity.betslip.amountInUseTag', { amountInUse, amount: numberOfTokens })}`;
}
