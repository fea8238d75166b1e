import { AnalyticsManager } from "@quarvel/core/analytics";
import { NavigationContext } from "@react-navigation/native";
import type { ReactNode } from "react";
import { expect, it, vi } from "vitest";
import { renderHook } from "vitest-browser-react";
import { useShopIndicatorAnalytic } from "./useShopIndicatorAnalytic";

const shop = { name: "ShopMakeover", component: () => null, options: { tabBarBadge: 1 } };
const showing = (tab: string, screen: string) => ({
  routes: [{ name: "MainPage", state: { routes: [{ name: tab, state: { routes: [{ name: screen }] } }] } }],
});

it("reports the shop's badge once, and only to who is not in the shop", async () => {
  const report = vi.spyOn(AnalyticsManager, "sendRNImpression").mockReturnValue();
  let state = showing("ShopMakeover", "ShopMakeoverLanding");
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={{ getState: () => state } as never}>{children}</NavigationContext>
  );
  const { rerender } = await renderHook(() => useShopIndicatorAnalytic([shop]), { wrapper });
  expect(report).not.toHaveBeenCalled();

  state = showing("Home", "MainFeed");
  await rerender();
  await rerender();
  expect(report).toHaveBeenCalledOnce();
});
