/*
 * Makes one component per tab name, which draws that tab's stack with the shared screens.
 */
import { type TabStackName, tabStack } from "@quarvel/frame/navigation/tab-stacks";
import { Suspense } from "react";
import { getTabSharedScreens } from "./sharedScreens";

const tabShowing = (name: TabStackName) =>
  function TabContents() {
    // Looked up at each drawing; without a stack the tab stays empty.
    const Stack = tabStack(name);
    return <Suspense fallback={null}>{Stack && <Stack getStackScreens={getTabSharedScreens} />}</Suspense>;
  };

export const MyQuarvelMoreTab = tabShowing("more");
export const MyQuarvelShopMakeoverTab = tabShowing("shop");
