import type { HeaderOptions } from "@quarvel/frame/navigation/headers/registry";
import { NavigationContext } from "@react-navigation/native";
import { useContext, useLayoutEffect } from "react";
import { text } from "./texts";

interface FlowHeaderProps extends Pick<HeaderOptions, "headerLeft" | "headerBackButtonOptions"> {
  /** The flow's own screens bring theirs. */
  isHidden?: boolean;
  /** The product page's header begins without a title, too. */
  isUntitled?: boolean;
}

/** The header over what is shown in place of the flow's screens: there is always a way out. */
export function FlowHeader({
  isHidden = false,
  isUntitled = false,
  headerLeft,
  headerBackButtonOptions,
}: FlowHeaderProps) {
  const navigation = useContext(NavigationContext);
  useLayoutEffect(() => {
    navigation?.setOptions({
      headerShown: !isHidden,
      headerRightShown: false,
      title: isUntitled ? "" : text("wbbFlow.title"),
      headerLeft,
      headerBackButtonOptions,
    } satisfies HeaderOptions);
  }, [navigation, isHidden, isUntitled, headerLeft, headerBackButtonOptions]);
  return null;
}
