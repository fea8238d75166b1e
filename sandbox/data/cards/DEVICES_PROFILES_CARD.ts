/*
 * Supplies the heading above the customer's profiles, in the call's language.
 */
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";

const card: Card = (call) => ({ heading: speaking(call)("Your profiles", "Tus perfiles") });

export default card;
