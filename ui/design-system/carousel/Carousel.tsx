import { type ComponentType, useMemo } from "react";
import { type CarouselItemProps, type CarouselOptions, MultiItemTypeCarousel } from "./MultiItemTypeCarousel";

export type CarouselProps<Data extends object> = CarouselOptions & {
  /** Draws a page from its data and what the carousel tells it. */
  item: ComponentType<Data & CarouselItemProps>;
  itemData: readonly Data[];
};

/** Pages of one kind side by side. */
export function Carousel<Data extends object>({ item, itemData, ...options }: CarouselProps<Data>) {
  const itemProps = useMemo(() => itemData.map((data) => ({ item, itemData: data })), [item, itemData]);
  return <MultiItemTypeCarousel {...options} itemProps={itemProps} />;
}
