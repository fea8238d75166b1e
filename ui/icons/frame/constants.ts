/*
 * Gathers screen measures and picture constants; mind the shifted names: the tokens' window height
 * leaves here as SCREEN_HEIGHT, their screen height as DEVICE_HEIGHT.
 */
import { nonDifferingColors } from "@quarvel/ui/theme";

export {
  SCREEN_HEIGHT as DEVICE_HEIGHT,
  WINDOW_HEIGHT as SCREEN_HEIGHT,
  WINDOW_WIDTH as SCREEN_WIDTH,
} from "@quarvel/ui/design-system/tokens";

export const MISSING_IMAGE = "missing-image@2x.png";

export const PICTOGRAM_ACCENT_COLOR = nonDifferingColors.ALWAYS_QUARVEL_BLUE;
