// Earlier apps split their keys at colons: they know "card:line-points:" as "line-points".

export const toPlainId = (id: string) => id.replaceAll(/^(card|group):|:$/g, '');
export const toCardId = (plainId: string) => `card:${plainId}:`;
