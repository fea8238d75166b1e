/*
 * Answers with the locations that locationAnswer works out for the call.
 */
import type { Call } from "../../frame/routes";
import { locationAnswer } from "../locations/answer";

export default (call: Call) => ({ data: locationAnswer(call) });
