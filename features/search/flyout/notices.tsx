/*
 * Shows the flyout's two notices, one for a search without results and one for a search that
 * failed. Both fill the same layout with a pictogram, a title and advice, and differ in the button
 * they put beneath: a chat request or another try.
 */
import { ChatLocation, requestChat, useHasChat } from "@quarvel/features/chat/entry";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { getStylesWithColorsHook, IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { Spoken } from "@quarvel/ui/page-pieces";
import type { ReactNode } from "react";
import { text } from "../texts";

export function NothingFound({ keyword }: { keyword: string }) {
  // Chooses the advice and the button together, so the text that goes with the chat appears just
  // when the chat can be opened from here.
  const hasChat = useHasChat();
  return (
    <Notice
      Pictogram={MyQuarvelPictograms.Search}
      title={text("search.nothingFound", { keyword })}
      advice={text(hasChat ? "search.nothingFoundAsk" : "search.nothingFoundAdvice")}
    >
      {hasChat && (
        <Button
          variant="secondary"
          label={text("search.chat")}
          onPress={() => requestChat(ChatLocation.FOOTER)}
        />
      )}
    </Notice>
  );
}

export const SearchFailed = ({ onRetry }: { onRetry: () => void }) => (
  <Notice
    Pictogram={MyQuarvelPictograms.ConnectionLost}
    title={text("search.failed")}
    advice={text("search.failedAdvice")}
  >
    <Button variant="secondary" label={text("search.tryAgain")} onPress={onRetry} />
  </Notice>
);

interface NoticeProps {
  /**
   * Typed after one pictogram, but it takes others of the same shape, such as `ConnectionLost`.
   */
  Pictogram: typeof MyQuarvelPictograms.Search;
  title: string;
  advice: string;
  children?: ReactNode;
}

/**
 * Title and advice are joined into one phrase for `Spoken`: "No results" and "Try another word"
 * would become "No results. Try another word". The children come after both texts.
 */
function Notice({ Pictogram, title, advice, children }: NoticeProps) {
  const styles = useStyles();
  return (
    <Spoken words={`${title}. ${advice}`} style={styles.notice}>
      <Pictogram size={IconSize._4XL} />
      <Text styleName="headingLgBold" text={title} customStyle={styles.title} />
      <Text styleName="bodyBaseRegular" text={advice} customStyle={styles.advice} />
      {children}
    </Spoken>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  notice: { alignItems: "center", gap: Space.sm, marginTop: Space.xl },
  title: { alignSelf: "stretch", textAlign: "center", color: colors.textHeading },
  advice: { textAlign: "center", color: colors.textBody },
}));
