import { AppHeader, type HeaderLook, HeaderLookContext } from "@quarvel/frame/navigation/headers/app-header";
import { RibbonHeaderBack } from "@quarvel/frame/navigation/headers/ribbon";
import { nonDifferingColors } from "@quarvel/ui/theme";
import type { StackHeaderProps } from "@react-navigation/stack";

const LOOK: HeaderLook = { color: nonDifferingColors.ALWAYS_WHITE, BackIcon: RibbonHeaderBack };

/** Stands on the page's own band, in both looks: the newer one's ribbon would cover it. */
export const ClearHeader = ({ options, back }: StackHeaderProps) => (
  <HeaderLookContext value={LOOK}>
    <AppHeader options={options} back={back} />
  </HeaderLookContext>
);
