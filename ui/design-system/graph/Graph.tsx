/*
 * Picks a graph component by `variation` and hands it the remaining props. The keys of
 * `variationsMap` yield both the list of variants and their type, while the `GraphProps` union
 * ties each variant to its own props.
 */
import { DonutGraph, type DonutGraphProps } from "@quarvel/ui/design-system/graph/donut";
import { pickVariation } from "@quarvel/ui/design-system/variations";
import type { ComponentType } from "react";
import { BarGraph, type BarGraphProps } from "./BarGraph";
import { LineGraph, type LineGraphProps } from "./LineGraph";

const variationsMap = { bar: BarGraph, line: LineGraph, donut: DonutGraph };

type GraphVariant = keyof typeof variationsMap;

export const GRAPH_VARIANTS = Object.keys(variationsMap) as GraphVariant[];

export type GraphProps =
  | ({ variation?: "bar" } & BarGraphProps)
  | ({ variation: "line" } & LineGraphProps)
  | ({ variation: "donut" } & DonutGraphProps);

/** Figures as bars, lines or a ring. */
export function Graph({ variation, ...props }: GraphProps) {
  // Once `variation` is split off, TypeScript no longer links it to the other props, hence the
  // cast; callers are still checked against `GraphProps`.
  const Variant = pickVariation(variationsMap, variation, "bar") as ComponentType<object>;
  return <Variant {...props} />;
}
