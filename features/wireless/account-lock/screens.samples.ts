/*
 * Offers one sample visit to a screen, its `ban` a string so that the leading zeros stay.
 */
import type { ScreenSample } from "@quarvel/frame/navigation/screens";

export default [{ screen: "WAL_STACK_NAVIGATOR", params: { ban: "004417285" } }] satisfies ScreenSample[];
