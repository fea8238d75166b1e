import { getTabSharedScreens } from "@quarvel/frame/navigation/shared-screens";
import { type TabStackName, tabStack } from "@quarvel/frame/navigation/tab-stacks";
import { type ComponentType, Suspense } from "react";
import { NotInAppYet } from "./NotInAppYet";

const components = new Map<TabStackName, ComponentType<object>>();

/** The stack that a feature brought for a tab; the same component each time, so that the tab keeps its state. */
export function tabComponent(name: TabStackName): ComponentType<object> {
  const known = components.get(name);
  if (known) return known;
  const Tab = () => {
    const Stack = tabStack(name);
    if (!Stack) return <NotInAppYet />;
    return (
      <Suspense fallback={null}>
        <Stack getStackScreens={getTabSharedScreens} />
      </Suspense>
    );
  };
  components.set(name, Tab);
  return Tab;
}
