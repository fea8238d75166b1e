import { CardBoundary, CardCode } from "@quarvel/frame/pages/card-factory/card-boundary";
import { cardFactory } from "@quarvel/frame/pages/card-factory/factory";
import type { CardPageProps, CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { StyleSheet, View } from "react-native";
import { CardArrival } from "./CardArrival";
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

/** One place of a page: a placeholder, an error, or the cards that the server sent for it. */
export function CardWrapper(props: CardWrapperProps) {
  return (
    <View testID={getCardWrapperTestId(props.index)} style={styles.place}>
      <CardContent {...props} />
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
      </CardCode>
    </CardBoundary>
  );
}

function CardOfPage({ card, page, pageProps }: { card: CmsCard; page: string; pageProps?: CardPageProps }) {
  // These two mean something to React.
  const { key, ref, ...fields } = card as CmsCard & { key?: unknown; ref?: unknown };
  return cardFactory.getCard({ ...fields, ...pageProps }, page);
}

// The page's last card may fill what is left of the page.
const styles = StyleSheet.create({ place: { flexGrow: 1 } });
