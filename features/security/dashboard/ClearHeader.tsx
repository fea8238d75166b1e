/*
 * Draws the app's usual header in white over a page, by handing it a fixed look through context.
 */
import { AppHeader, type HeaderLook, HeaderLookContext } from "@quarvel/frame/navigation/headers/app-header";
import { RibbonHeaderBack } from "@quarvel/frame/navigation/headers/ribbon";
import { StatusBarSigns } from "@quarvel/ui/design-system/status-bar";
import { nonDifferingColors } from "@quarvel/ui/theme";
import { useIsFocused } from "@react-navigation/native";
import type { StackHeaderProps } from "@react-navigation/stack";

/**
 * Kept outside the component so that the context value stays the same object from one render to
 * the next.
 */
const LOOK: HeaderLook = { color: nonDifferingColors.ALWAYS_WHITE, BackIcon: RibbonHeaderBack };

/** Stands on the page's own band, in both looks: the newer one's ribbon would cover it. */
export function ClearHeader({ options, back }: StackHeaderProps) {
  // A covered screen stays mounted in the stack, so without this check its status bar signs would
  // outlast its turn in front.
  const isFocused = useIsFocused();
  return (
    <HeaderLookContext value={LOOK}>
      {isFocused && <StatusBarSigns isOnDark />}
      <AppHeader options={options} back={back} />
    </HeaderLookContext>
  );
}
