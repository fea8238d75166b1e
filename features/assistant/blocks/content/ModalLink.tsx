/*
 * Shows a link that opens a modal in a bottom sheet. A modal that came with the link is shown
 * directly; otherwise the first press starts a query for it. Until there is something to show, the
 * sheet holds a progress indicator or, once fetching has stopped, a warning with a retry.
 */
import { useAppSelector } from "@quarvel/core/store";
import { isEmpty } from "@quarvel/core/utils/pure";
import { selectIsAnswering } from "@quarvel/features/assistant/conversation";
import { LoadingIndicator } from "@quarvel/ui/design-system/animation";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { Modal } from "@quarvel/ui/design-system/modal";
import { skipToken } from "@reduxjs/toolkit/query";
import { useState } from "react";
import { View } from "react-native";
import { LinkButton, layout } from "../answer/layout";
import type { ModalRecord } from "../records";
import { useModalQuery } from "../state";
import { text } from "../texts";
import { GenericModal } from "./GenericModal";

interface ModalLinkProps {
  label: string;
  modal?: ModalRecord;
  /** Asked when the link is pressed, unless the modal came along. */
  apiUrl?: string;
  testID?: string;
}

export function ModalLink({ label, modal: sent, apiUrl, testID }: ModalLinkProps) {
  const [isVisible, setIsVisible] = useState(false);
  // Never set back to false, unlike isVisible. Closing the sheet therefore keeps the query active,
  // and reopening it can show the modal already loaded.
  const [wasOpened, setWasOpened] = useState(false);
  // skipToken holds the request back until the first press, and for good when the modal was sent
  // along.
  const fetched = useModalQuery(wasOpened && !sent ? (apiUrl ?? "") : skipToken);
  // An empty response counts as no modal, so the reader gets the warning and a retry instead of a
  // blank sheet.
  const modal = sent ?? (isEmpty(fetched.data) ? undefined : fetched.data);
  const isAnswering = useAppSelector(selectIsAnswering);
  const close = () => setIsVisible(false);

  function open() {
    setWasOpened(true);
    setIsVisible(true);
  }

  // The header falls back to the link's label while the modal is loading or when it has no title.
  return (
    <>
      <LinkButton testID={testID} label={label} onPress={open} />
      <Modal
        variation="bottomSheet"
        isVisible={isVisible}
        onCloseModal={close}
        headerText={modal?.title ?? label}
      >
        {modal ? (
          <GenericModal modal={modal} isAnswering={isAnswering} onClose={close} />
        ) : (
          <View style={layout.sheet}>
            {fetched.isFetching ? (
              <View
                accessible
                role="progressbar"
                aria-label={text("assistantBlocks.loading")}
                style={layout.centred}
              >
                <LoadingIndicator />
              </View>
            ) : (
              <InlineMessage
                isSpoken
                preset="warning"
                message={text("assistantBlocks.notLoaded")}
                link={{ text: text("assistantBlocks.tryAgain"), onPress: fetched.refetch }}
              />
            )}
          </View>
        )}
      </Modal>
    </>
  );
}
