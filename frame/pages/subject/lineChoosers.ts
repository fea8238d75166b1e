const choosers = new Set<string>();

/** On such a card the customer picks another line: it stays as it is, while the others follow the choice. */
export const registerLineChooser = (cardName: string) => void choosers.add(cardName);

export const choosesLine = (cardName: string | undefined) => cardName !== undefined && choosers.has(cardName);
