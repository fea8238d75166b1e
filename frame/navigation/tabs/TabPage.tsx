import { IS_WEB } from "@quarvel/core/utils/pure";
import { useNavigationState } from "@react-navigation/native";
import { type ReactElement, useLayoutEffect, useRef } from "react";
import { View } from "react-native";

interface TabPageProps {
  route: { key: string };
  children: ReactElement;
}

/** For the `screenLayout` of tabs: in browsers the keyboard would go on into tabs that are not showing. */
export const tabPageLayout = (props: TabPageProps) => <TabPage {...props} />;

function TabPage({ route, children }: TabPageProps) {
  const page = useRef<View>(null);
  const isShown = useNavigationState(({ routes, index }) => routes[index]?.key === route.key);

  useLayoutEffect(() => {
    if (IS_WEB && page.current) (page.current as unknown as HTMLElement).inert = !isShown;
  }, [isShown]);

  return (
    <View ref={page} style={{ flex: 1 }}>
      {children}
    </View>
  );
}
