/*
 * Shows the shared header for the line that the hub view selects.
 */
import type { Call } from "../../frame/routes";
import { lineHeaderOf, viewOf } from "../device-hub/view";

export default (call: Call) => lineHeaderOf(call, viewOf(call).line);
