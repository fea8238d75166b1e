/*
 * Names the promotion's elements for tests; the window and its parts share the `promotion_content`
 * argument, while the menu icon's id is made without it.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

/**
 * Keeps that shared argument in one place for the ids below.
 */
const inContent = (part: string) => getGeneratedTestID(part, "promotion_content");

export const promotionMenuIconTestId = getGeneratedTestID("promotion_menu_icon");
export const promotionPageTestId = inContent("promotion_page");
export const promotionTitleTestId = inContent("title");
export const promotionIconTestId = inContent("icon");
export const promotionBodyTestId = inContent("body");
export const promotionPrimaryButtonTextTestId = inContent("primary_button_text");
export const promotionSecondaryButtonTextTestId = inContent("secondary_button_text");
