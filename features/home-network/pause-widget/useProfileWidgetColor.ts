import { useColors } from "@quarvel/ui/theme";

/** The widget is dark in both schemes. */
export function useProfileWidgetColor() {
  const colors = useColors();
  return {
    backgroundColor: colors.ALWAYS_GRAY_800,
    circleColor: colors.ALWAYS_QUARVEL_BLUE,
    includedDeviceColor: colors.ALWAYS_GRAY_400,
    textOrIconColor: colors.ALWAYS_WHITE,
  };
}
