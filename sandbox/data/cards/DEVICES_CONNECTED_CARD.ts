/*
 * Supplies the heading above the connected devices, in the call's language.
 */
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";

const card: Card = (call) => ({ heading: speaking(call)("Connected devices", "Dispositivos conectados") });

export default card;
