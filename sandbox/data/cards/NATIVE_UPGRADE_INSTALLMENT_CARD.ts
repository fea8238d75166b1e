/*
 * Wraps the installment data shared with the device page.
 */
import type { Card } from "../../frame/pages";
import { installmentsData } from "../device-page/cards";

const card: Card = (call) => ({ data: installmentsData(call) });

export default card;
