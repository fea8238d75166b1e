/*
 * Builds the test ids for the parts of a template card, each from the card's name and a fixed pair
 * of words handed to setTestID.
 */
import { setTestID } from "@quarvel/core/utils/pure";

type Name = string | undefined;

export const templateView = {
  getEyebrowTestId: (name: Name) => setTestID(name, "eyebrow", "EyebrowTextView"),
  getCardContentTextViewTestId: (name: Name) => setTestID(name, "content", "CardContentTextView"),
  getCardTitleTextViewTestId: (name: Name) => setTestID(name, "title", "CardTitleTextView"),
  getTouchableComponentTestId: (name: Name) => setTestID(name, "cardName", "TouchableComponent"),
  getTaggedTextTestId: (name: Name) => setTestID(name, "content", "TaggedText"),
};
