/*
 * Builds the test IDs for the parts of a slim card. Names are joined with underscores from the
 * innermost part out to the card, and each can be replaced by the caller.
 */
import { setTestID } from "@quarvel/core/utils/pure";

const idOf = (...parts: string[]) => setTestID(parts.join("_"), "serviceCard");

const CARD = "IACardID";
const TITLE = "slimCardTitle";

/** The parts of a slim card. */
export const cardFactoryTestIds = {
  card: (card = CARD) => idOf(card),
  cardTitle: (title = TITLE, card = CARD) => idOf(title, card),
  // Without arguments the joined name is `slimCardSubtitle_slimCardTitle_IACardID`. To change only
  // the card, pass `undefined` for the parts before it.
  cardSubTitle: (subtitle = "slimCardSubtitle", title = TITLE, card = CARD) => idOf(subtitle, title, card),
  cardTextBtn: (button = "slimCardTextBtn", card = CARD) => idOf(button, card),
  cardBtn: (button = "slimCardBtn", card = CARD) => idOf(button, card),
  cardDescription: (description = "description", title = TITLE, card = CARD) =>
    idOf(description, title, card),
  cardImage: (image = "cardIconFastImage", title = TITLE, card = CARD) => idOf(image, title, card),
  cardStatusText: (status = "slimCardStatus", card = CARD) => idOf(status, card),
  cardDescriptionIcon: (icon = "descriptionIcon", title = TITLE, card = CARD) => idOf(icon, title, card),
};
