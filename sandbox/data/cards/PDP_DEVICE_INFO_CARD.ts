/*
 * Gives the phone section its title, for guests too.
 */
import { speaking } from "../../frame/language";
import { forGuests } from "../../frame/routes";

export default forGuests((call) => ({ title: speaking(call)("Your phone", "Tu teléfono") }));
