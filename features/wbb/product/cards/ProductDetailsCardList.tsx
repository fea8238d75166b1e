import type { ProductCard } from "@quarvel/features/wbb/feed";
import { type ReactNode, type Ref, useRef, useState } from "react";
import { type LayoutChangeEvent, ScrollView, View } from "react-native";
import { cardToPlay, type Stretch } from "../page/inView";
import { productTestIds } from "../testIds";
import { ProductDetailsCard } from "./ProductDetailsCard";

interface ProductDetailsCardListProps {
  feedCards: ProductCard[];
  headerComponent?: ReactNode;
  footerComponent?: ReactNode;
  /** Told what part of the page is on screen, and how long the page is. */
  onScroll?: (view: Stretch, pageHeight: number) => void;
  pdpListRef?: Ref<ScrollView>;
}

const NOTHING = -1;
const heightOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.height;

/** The page's films, of which one begins at a time. */
export function ProductDetailsCardList({
  feedCards,
  headerComponent,
  footerComponent,
  onScroll,
  pdpListRef,
}: ProductDetailsCardListProps) {
  const [playing, setPlaying] = useState(NOTHING);
  // In browsers a layout event tells of a new size and not of a new place, so places are summed up from sizes.
  const heights = useRef<number[]>([]);
  const headerHeight = useRef(0);
  const pageHeight = useRef(0);
  const view = useRef<Stretch>({ top: 0, height: 0 });

  function look() {
    setPlaying((last) => cardToPlay(heights.current, headerHeight.current, view.current) ?? last);
    onScroll?.(view.current, pageHeight.current);
  }

  return (
    <ScrollView
      ref={pdpListRef}
      testID={productTestIds.pdpContentFlatListTestId}
      tabIndex={0}
      showsVerticalScrollIndicator={false}
      renderToHardwareTextureAndroid
      scrollEventThrottle={16}
      onLayout={(event) => {
        view.current = { ...view.current, height: heightOf(event) };
        look();
      }}
      onContentSizeChange={(_width, height) => {
        pageHeight.current = height;
        look();
      }}
      onScroll={({ nativeEvent }) => {
        view.current = { ...view.current, top: nativeEvent.contentOffset.y };
        look();
      }}
    >
      <View
        onLayout={(event) => {
          headerHeight.current = heightOf(event);
        }}
      >
        {headerComponent}
      </View>
      {feedCards.map((card, index) => (
        <View
          key={card.title || String(index)}
          onLayout={(event) => {
            heights.current[index] = heightOf(event);
            look();
          }}
        >
          <ProductDetailsCard productDetailsCardData={card} shouldPlayVideo={index === playing} />
        </View>
      ))}
      {footerComponent}
    </ScrollView>
  );
}
