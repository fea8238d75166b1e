import { Spacing } from "@quarvel/ui/theme";

/** The box of a button in the header's right side. */
export const baseHeaderButtonStyle = { width: 32, height: 24, marginRight: Spacing.XS } as const;

/** The ring around the back arrow. */
export const BORDER_WIDTH = 0.5;

export const HEADER_ROW_HEIGHT = 44;

export const CLASSIC_HEADER_ROW_HEIGHT = 56;
