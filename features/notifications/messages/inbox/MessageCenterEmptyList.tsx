import { useAppSelector } from "@quarvel/core/store";
import { MyQuarvelPictograms } from "@quarvel/ui/icons/ds";
import { Notice } from "../Notice";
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
      testID={testID}
      picture={<MyQuarvelPictograms.Inbox size={96} />}
      title={title}
      body={convertEscapedNewlines(body)}
    />
  );
}
