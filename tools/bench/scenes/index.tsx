import { type ComponentType, lazy, Suspense } from "react";
import { AppRegistry, View } from "react-native";
import Bare from "./Bare";

/** Pages that hold one thing to be measured, named by the address: /?list */
const scenes: Record<string, ComponentType> = {
  // The yardstick: `lazy` would hold it back, and flatter the app.
  "?bare": Bare,
  "?list": lazy(() => import("./LongList")),
  "?carousel": lazy(() => import("./LongCarousel")),
  "?usage": lazy(() => import("./UsageAnswers")),
  "?costs": lazy(() => import("./CartCosts")),
};

function Scene() {
  const Shown = scenes[window.location.search];
  return (
    <View style={{ flex: 1 }}>
      <Suspense fallback={null}>{Shown && <Shown />}</Suspense>
    </View>
  );
}

AppRegistry.registerComponent("Scene", () => Scene);
AppRegistry.runApplication("Scene", { rootTag: document.getElementById("root") });
