/** By how many percent a boost builder raises the winnings of a bet with so many legs. */
export const boostBuilderSteps = [
  { eligibleLegs: 2, generosity: 5 },
  { eligibleLegs: 3, generosity: 15 },
  { eligibleLegs: 4, generosity: 20 },
  { eligibleLegs: 5, generosity: 25 },
  { eligibleLegs: 6, generosity: 30 },
  { eligibleLegs: 7, generosity: 40 },
  { eligibleLegs: 8, generosity: 55 },
  { eligibleLegs: 9, generosity: 70 },
  { eligibleLegs: 10, generosity: 85 },
  { eligibleLegs: 11, generosity: 105 },
];
