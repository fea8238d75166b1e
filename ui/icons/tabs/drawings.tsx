import { matrixOf, Picture, placeOn, type Size } from "@quarvel/ui/icons/picture";
import { AnimatedPath } from "./AnimatedPath";
import type { TabDrawing, TabFill } from "./getSvgIcon";
import { tabs } from "./tabs.generated";

type ShapeProps = { path: string; canvas: Size; fill: TabFill };

const Shape = ({ path, canvas, fill }: ShapeProps) => (
  <AnimatedPath
    d={path}
    transform={matrixOf(placeOn(canvas))}
    fill={fill.fill}
    fillOpacity={fill.fillOpacity}
    animatedProps={fill.fill ? undefined : fill}
  />
);

/** Tabs draw their icons 24 by 24 whatever the canvas. */
function tabDrawing(canvas: number, outline: string, solid: string): TabDrawing {
  return (idle, focused) => (
    <Picture canvas={canvas} defaultSize={24}>
      <Shape path={outline} canvas={canvas} fill={idle} />
      {focused && <Shape path={solid} canvas={canvas} fill={focused} />}
    </Picture>
  );
}

export const HomeTabNewSvg = tabDrawing(24, tabs.house, tabs.houseFill);
export const ServicesTabNewSvg = tabDrawing(32, tabs.phoneCards, tabs.phoneCardsFill);
export const DevicesTabSvg = tabDrawing(24, tabs.devices, tabs.devicesFill);
export const ShopTabSvg = tabDrawing(24, tabs.bag, tabs.bagFill);
export const PersonalAssistantSvg = tabDrawing(32, tabs.sparkle, tabs.sparkleFill);

export const ServicesTabSvg = tabDrawing(16, tabs.squaresFour, tabs.squaresFourFill);
export const ActivityTabSvg = tabDrawing(16, tabs.shieldCheck, tabs.shieldCheckFill);
export const EmptyBagTabSvg = tabDrawing(16, tabs.bag, tabs.bagFill);

/** A full bag stands out on every tab, focused or not. */
export const FullBagTabSvg: TabDrawing = () => (
  <Picture canvas={16} defaultSize={24}>
    <Shape path={tabs.bagFill} canvas={16} fill={{ fill: "#0074B3" }} />
  </Picture>
);
