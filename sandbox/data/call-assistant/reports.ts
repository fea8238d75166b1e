/*
 * Shapes the assistant's page, click and form reports, so that they share their prefixes.
 */
import { linkClick, pageReport } from "../services/reports";

/**
 * Blanks leave the path: “No Line” becomes callAssistant/NoLine.
 */
export const page = (name: string, path = name) =>
  pageReport(`Call Assistant ${name} Pg`, `callAssistant/${path.replaceAll(" ", "")}`).pageLoad;

export const press = (linkName: string) => linkClick(linkName, "/myquarvelapp/virtual/callAssistant");

export const form = (linkName: string, event: string) => ({
  ...press(linkName),
  eventCode: `myQuarvel_CallAssistant_${event}_Submit`,
});
