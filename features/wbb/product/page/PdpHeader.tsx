/*
 * Draws the title and subtitle at the top of the product page and passes on what the navigation
 * header needs. The title and its top padding are told once on mount, the title's height on each
 * layout. On the product page the receivers come from useFadingTitle, which makes of them the
 * stretch of scrolling over which the header's title appears.
 */
import { useTolerantWbbFeed } from "@quarvel/features/wbb/feed";
import { Space } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { productTestIds } from "../testIds";

/**
 * Used in the style, in the reported padding and in the sum for the height; the three have to
 * agree, or the title fades in at the wrong place.
 */
const TOP_PADDING = Space._2Xl;

interface PdpHeaderProps {
  // What the page's own header needs, to take over the title once it has scrolled away.
  setHeaderTitleContent: (title: string) => void;
  /**
   * The height without the top padding: were the padding 32, a measured 72 would be told as 40.
   */
  setHeaderTitleContentHeight: (height: number) => void;
  setHeaderTitleTopPaddingHeight: (height: number) => void;
}

export function PdpHeader(props: PdpHeaderProps) {
  const { title = "", subtitle } = useTolerantWbbFeed()?.labels?.productDetailsPage ?? {};
  // biome-ignore lint/correctness/useExhaustiveDependencies: told once, when the page opens
  useEffect(() => {
    props.setHeaderTitleContent(title);
    props.setHeaderTitleTopPaddingHeight(TOP_PADDING);
  }, []);

  return (
    <View style={styles.header}>
      <View
        testID={productTestIds.pdpTitleViewTestId}
        onLayout={({ nativeEvent }) =>
          props.setHeaderTitleContentHeight(nativeEvent.layout.height - TOP_PADDING)
        }
        style={styles.title}
      >
        <Words isTitle isCentered styleName="heading2XlBold" text={title} />
      </View>
      <Words isCentered styleName="bodyLgRegular" color="textBodySubtle" text={subtitle} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: Space._2Xs, paddingHorizontal: Space.lg, paddingBottom: Space.xl },
  title: { paddingTop: TOP_PADDING },
});
