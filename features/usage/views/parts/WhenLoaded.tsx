import type { UsageLoad } from "@quarvel/features/usage/state";
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { Space } from "@quarvel/ui/design-system/tokens";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";

interface WhenLoadedProps {
  load: UsageLoad;
  /** Of the blocks that will stand there, from the top. */
  heights: number[];
  children: ReactNode;
}

/** What a screen shows under its summary: grey blocks, the way to try again, or the usage. */
export function WhenLoaded({ load, heights, children }: WhenLoadedProps) {
  if (load.state === "loaded") return children;
  if (load.state === "failed") return <PageError title={text("dataUsage.notLoaded")} onRetry={load.retry} />;
  return (
    <View accessible role="progressbar" aria-label={text("dataUsage.loading")}>
      <ShimmerEffect>
        <View style={styles.blocks}>
          {heights.map((height, index) => (
            <Block key={index} height={height} colorKey="GRAY_300" radius="L" />
          ))}
        </View>
      </ShimmerEffect>
    </View>
  );
}

const styles = StyleSheet.create({ blocks: { padding: Space.lg, gap: Space.sm } });
