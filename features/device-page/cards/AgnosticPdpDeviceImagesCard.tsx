/*
 * Shows the picture carousel for the SKU currently selected in the page state, so choosing another
 * variant swaps the pictures.
 */
import { DeviceImagesCarouselWrapper } from "@quarvel/features/buying/pieces";
import { useSkeletonSelector } from "@quarvel/frame/pages/skeleton-page/context";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { selectSku } from "../devicePage";

interface DeviceImagesCardProps {
  /** Each variant's pictures, by its SKU. */
  variants?: Record<string, string[] | undefined>;
}

/**
 * Missing variants count as an empty map. A SKU without an entry is no error here: the carousel
 * then receives undefined as its images.
 */
export function AgnosticPdpDeviceImagesCard({ variants = {} }: DeviceImagesCardProps) {
  const skuId = useSkeletonSelector(selectSku);
  return (
    <View style={styles.card}>
      <DeviceImagesCarouselWrapper images={variants[skuId ?? ""]} customStyle={styles.pictures} />
    </View>
  );
}

const styles = StyleSheet.create({ card: { paddingTop: Space.lg }, pictures: { gap: Space.sm } });
