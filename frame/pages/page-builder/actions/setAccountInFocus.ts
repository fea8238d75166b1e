/*
 * Hands an event's ban and ctn on as text; a failure ends as a warning in the log instead of
 * reaching the caller.
 */
import { logger } from "@quarvel/core/logger";
import { until } from "@quarvel/core/utils/pure";
import type { CardActionContext, PageEvent } from "@quarvel/frame/pages/page-builder/registry";
import { setCurrentDeviceInFocusIfNeeded } from "@quarvel/frame/web/in-focus";

/**
 * A missing value stays undefined, where String alone would make the text "undefined"; 0 still
 * becomes "0".
 */
const textOf = (value: unknown) => (value === undefined || value === null ? undefined : String(value));

/** Puts the account and line that an event names in focus. */
export async function setAccountInFocus(
  { data }: Pick<PageEvent, "data">,
  { pageName, cardName }: Pick<CardActionContext, "pageName" | "cardName">,
): Promise<void> {
  const [error] = await until(setCurrentDeviceInFocusIfNeeded(textOf(data?.ban), textOf(data?.ctn)));
  if (error) {
    logger.warn("[setAccountInFocus] setAccountInFocus failed", { pageName, cardName, error });
  }
}
