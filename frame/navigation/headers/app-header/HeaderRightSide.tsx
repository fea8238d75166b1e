import type {
  HeaderButtonOptions,
  HeaderButtonsMap,
  HeaderOptions,
} from "@quarvel/frame/navigation/headers/registry";
import { headerModule } from "@quarvel/frame/navigation/headers/state";
import { useContext } from "react";
import { StyleSheet, View } from "react-native";
import { HeaderRightButton } from "./HeaderRightButton";
import { HeaderLookContext } from "./headerLook";
import { headerRightButtonsTestIds } from "./headerTestIds";

interface HeaderRightSideProps
  extends Pick<HeaderOptions, "headerButtonsOptions" | "headerRight" | "headerRightShown"> {
  /** Buttons that give their place to the title. */
  spared?: readonly string[];
}

/** The cart belongs to the screens that name it. */
const UNLESS_NAMED: Record<string, HeaderButtonOptions> = { cart: { hideButton: true } };

/** The screen's own component, or the buttons that features registered and the screen has not hidden. */
export function HeaderRightSide({
  headerRight: OwnRightSide,
  headerRightShown,
  headerButtonsOptions,
  spared,
}: HeaderRightSideProps) {
  const { color } = useContext(HeaderLookContext);
  if (OwnRightSide) return <OwnRightSide />;
  if (headerRightShown === false) return null;

  const buttons = headerButtonsOptions?.hideAllButtons ? [] : Object.entries(headerModule.getRightButtons());
  return (
    <View style={styles.buttons} testID={headerRightButtonsTestIds.headerButtonsContainer}>
      {buttons.map(([key, button]) => {
        if (!button || spared?.includes(key)) return null;
        const options = headerButtonsOptions?.[key as HeaderButtonsMap] ?? UNLESS_NAMED[key];
        return <button.ButtonComponent key={key} {...(color ? tinted(color, options) : options)} />;
      })}
      {headerButtonsOptions?.customButton && <HeaderRightButton {...headerButtonsOptions.customButton} />}
    </View>
  );
}

/** On a coloured header the buttons take its colour: what screens ask for suits their own background. */
const tinted = (color: string, options: HeaderButtonOptions | undefined): HeaderButtonOptions => ({
  ...options,
  styleBuilder: (colors) => {
    const styles = options?.styleBuilder?.(colors);
    return { ...styles, icon: { ...styles?.icon, color } };
  },
});

const styles = StyleSheet.create({
  // Icons end at the page's inset; their touch areas reach beyond it.
  buttons: { flexDirection: "row", alignItems: "center", gap: 2, marginRight: 6 },
});
