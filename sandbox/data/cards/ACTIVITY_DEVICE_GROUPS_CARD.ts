/*
 * Answers with the device groups that groupsAnswer works out for the call.
 */
import type { Call } from "../../frame/routes";
import { groupsAnswer } from "../device-groups/answer";

export default (call: Call) => ({ data: groupsAnswer(call) });
