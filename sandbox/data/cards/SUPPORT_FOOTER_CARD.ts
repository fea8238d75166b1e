/*
 * Re-exports the shared support footer, type-checked as a card without widening its type.
 */
import type { Card } from "../../frame/pages";
import { supportFooter } from "../gateway/supportFooter";

export default supportFooter satisfies Card;
