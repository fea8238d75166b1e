import { useAppSelector } from "@quarvel/core/store";
import { Notice } from "@quarvel/ui/page-pieces";
import { selectInboxTexts } from "../state";
import { testIds } from "../testIds";
import { convertEscapedNewlines } from "./labels";

export function MessageCenterEmptyList({ isShowingAllMessages }: { isShowingAllMessages: boolean }) {
  const texts = useAppSelector(selectInboxTexts) ?? {};
  const [testID, title, body] = isShowingAllMessages
    ? [testIds.noItems, texts.noMessagesTitle, texts.noMessagesBody]
    : [testIds.noUnreadItems, texts.noUnreadMessagesTitle, texts.noUnreadMessagesBody];
  return (
    <Notice
      isCentred
      testID={testID}
      pictogram="Inbox"
      title={title}
      description={convertEscapedNewlines(body)}
    />
  );
}
