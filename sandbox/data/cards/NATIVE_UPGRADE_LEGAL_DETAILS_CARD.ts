/*
 * Wraps the legal text data shared with the device page.
 */
import type { Card } from "../../frame/pages";
import { legalData } from "../device-page/cards";

const card: Card = (call) => ({ data: legalData(call) });

export default card;
