/*
 * Lists the links of the "more" menu in the order given here.
 */
import type { Card } from "../../frame/pages";
import { forGuests } from "../../frame/routes";
import { moreLinks } from "../more/links";

/**
 * A known customer gets "settings" first, a guest "guestOptions".
 */
const card: Card = forGuests(({ language, customer }) => ({
  items: moreLinks(
    language,
    customer ? "settings" : "guestOptions",
    "support",
    "apps",
    "feedback",
    "policies",
    "license",
    "privacyChoices",
  ),
}));

export default card;
