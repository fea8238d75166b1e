import { textStyles } from "@quarvel/ui/design-system/text";
import { BorderWidth, Space } from "@quarvel/ui/design-system/tokens";

export const AXIS_TEXT_LINE_HEIGHT = textStyles.bodySmMedium.lineHeight;
/** A reference label stands on its line, not across it. */
export const CUSTOM_LABEL_BOTTOM_OFFSET = AXIS_TEXT_LINE_HEIGHT / 2;

export const LINE_POINTER_SIZE = Space.sm;
export const LINE_POINTER_BORDER_WIDTH = BorderWidth.xl;
/** How far a pointer's middle stands under its point. */
export const CUSTOM_DATA_POINT_VIEW_VERTICAL_OFFSET = 0;
