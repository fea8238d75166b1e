/*
 * Gives the cards' elements the ids by which tests find them. Single ids share one scope through a
 * small helper, while the status and suspended cards have maps of their own.
 */
import { createIdsMap, setTestID } from "@quarvel/core/utils/pure";
import type { TemplateContent } from "./templateCard";

const idOf = (name: string) => setTestID(name, "account_overview_templates");

export const cardTemplateButtonTestId = idOf("firstButton");
export const cardTemplateSecondButtonTestId = idOf("secondButton");
export const cardTemplateImageTestId = idOf("image");
export const cardContentTextViewTestId = idOf("cardContentTextView");
export const renderedImageTestId = idOf("renderedImageTestID");

/**
 * Built from the raw texts, with placeholders unfilled: "New" and "Phone" are joined as "NewPhone"
 * before the id is made. Cards with equal texts therefore get equal ids.
 */
export const cardTitleTextViewTestId = ({ card_eyebrow, card_title }: TemplateContent) =>
  idOf((card_eyebrow?.text ?? "") + (card_title?.text ?? ""));

/**
 * The status card reads these names as members of the map, so a rename has to be made in both
 * places.
 */
export const statusCardTestIds = createIdsMap(
  ["eyebrow", "iconUrl", "header", "description", "card"],
  "SupportCard",
);

/**
 * The names cover the card and its sheet, which is drawn in a modal.
 */
export const suspendedCanceledIds = createIdsMap(
  [
    "container",
    "actionSheetCloseBtn",
    "actionSheetWrapper",
    "actionSheetText",
    "actionSheetTitle",
    "headerText",
    "headerIcon",
    "contentText",
  ],
  "SuspendedCanceledCard",
);
