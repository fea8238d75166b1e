import { setTestID } from "@quarvel/core/utils/pure";

/** The value while it is shown as one line. */
export const TextTestId = setTestID("forms", "TextInputView", "Text");
export const TouchableTestId = setTestID("forms", "TextInputView", "TouchableOpacity");
