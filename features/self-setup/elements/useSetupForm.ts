import { type CardField, matchesPattern, useCardForm } from "@quarvel/frame/adaptive-cards";

const isValidData = ({ value, isRequired, regex }: CardField) =>
  !isRequired || (value !== "" && matchesPattern(value, regex));

/** The inputs of a step's card, or of the card in its tray. */
export const useSetupForm = () => useCardForm(isValidData);
