import { CardBoundary, CardCode } from "@quarvel/frame/pages/card-factory/card-boundary";
import { cardFactory } from "@quarvel/frame/pages/card-factory/factory";
import type { CardPageProps, CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { outOfReach } from "@quarvel/platform/accessibility";
import { useContext } from "react";
import { StyleSheet, View } from "react-native";
import { CardArrival, IsHeldBackContext } from "./CardArrival";
import { CardShown } from "./CardShown";
import { ErrorCard } from "./ErrorCard";
import { getCardWrapperTestId } from "./testIds";

export interface CardWrapperProps {
  cardName: string;
  page: string;
  index?: number;
  cards?: CmsCard[];
  isLoading: boolean;
  hasFailed: boolean;
  errorStatus?: number;
  hideOnError?: boolean;
  refetchCard: () => void;
  /** Laid over the server's fields. */
  pageProps?: CardPageProps;
}

/**
 * One place of a page: a placeholder, an error, or the cards that the server sent for it. While it is held back,
 * its placeholder hides what loads there already.
 */
export function CardWrapper(props: CardWrapperProps) {
  const { cardName, index, cards, isLoading } = props;
  const isHeldBack = useContext(IsHeldBackContext);
  const Skeleton = cardFactory.getCardSkeleton(cardName);
  const hasStandIn = isHeldBack && !!Skeleton && (isLoading || !!cards?.length);
  return (
    <View testID={getCardWrapperTestId(index)} style={styles.place}>
      {hasStandIn && <Skeleton />}
      <View
        style={[styles.place, isHeldBack && styles.unseen, hasStandIn && styles.behind]}
        {...outOfReach(isHeldBack)}
      >
        <CardContent {...props} />
      </View>
    </View>
  );
}

function CardContent(props: CardWrapperProps) {
  const { cardName, page, cards, isLoading, hasFailed, hideOnError, refetchCard, pageProps } = props;
  const Skeleton = cardFactory.getCardSkeleton(cardName);
  const placeholder = Skeleton ? <Skeleton /> : null;
  if (isLoading) return placeholder;
  if (hasFailed) {
    return (
      <>
        <ErrorCard {...{ errorStatus: props.errorStatus, hideOnError, page, refetchCard }} />
        <CardArrival cardName={cardName} />
      </>
    );
  }
  // The code that draws a card comes with its first use.
  return (
    <CardBoundary {...{ cardName, page, hideOnError }} data={cards}>
      <CardCode prepare={() => cardFactory.prepareCard(cardName)} placeholder={placeholder}>
        {cards?.map((card, position) => (
          <CardOfPage key={position} card={card} page={page} pageProps={pageProps} />
        ))}
        {cards && <CardArrival cardName={cardName} />}
        {cards && <CardShown cardName={cardName} />}
      </CardCode>
    </CardBoundary>
  );
}

function CardOfPage({ card, page, pageProps }: { card: CmsCard; page: string; pageProps?: CardPageProps }) {
  // These two mean something to React.
  const { key, ref, ...fields } = card as CmsCard & { key?: unknown; ref?: unknown };
  return cardFactory.getCard({ ...fields, ...pageProps }, page);
}

const styles = StyleSheet.create({
  // The page's last card may fill what is left of the page.
  place: { flexGrow: 1 },
  unseen: { opacity: 0, pointerEvents: "none" },
  behind: { ...StyleSheet.absoluteFill, overflow: "hidden" },
});
