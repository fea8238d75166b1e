import { useColors } from "@quarvel/ui/design-system/tokens";

/** The colours of the motion graphs' lines: blue, green, red. */
export const useLiveMotionDataColor = () =>
  useColors("colorFuncBlue400", "colorFuncGreen400", "colorFuncRed400");
