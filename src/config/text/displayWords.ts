/** "american football" becomes "American Football". */
export const capitalise = (text: string) => text.replace(/(^|\s)\S/g, (start) => start.toUpperCase());

/** A part of a web address as words: "home-team-v-away-team" becomes "home team v away team". */
export const sanitizeURLPart = (part: string) => part.replaceAll('-', ' ').trim();
