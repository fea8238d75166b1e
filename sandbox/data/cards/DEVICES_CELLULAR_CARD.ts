/*
 * Supplies the heading above the customer's lines, in the call's language.
 */
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";

const card: Card = (call) => ({ heading: speaking(call)("Your lines", "Tus líneas") });

export default card;
