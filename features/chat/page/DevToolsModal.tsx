/*
 * Offers a button that opens a read-only summary of the running session: environment, API domain,
 * conversation and version. Whether the dialog is open is kept in the button component, and the
 * values are read from the chat store, so the text follows them while it is open.
 */
import { useChatSelector } from "@quarvel/features/chat/conversation";
import { BaseModal } from "@quarvel/features/chat/dialogs";
import { Button } from "@quarvel/ui/design-system/button";
import { TextArea } from "@quarvel/ui/design-system/text-area";
import { useState } from "react";
import { text } from "./texts";

const PACKAGE_VERSION = "26.1.0";

/** For testers, in the test environments alone. */
export function DevToolsButton() {
  const isEnabled = useChatSelector(({ environment }) => environment.devToolsEnabled);
  const [visible, setVisible] = useState(false);
  // The dialog is drawn beside the button, so both are gone when the flag is off. The hooks stay
  // above this return to keep their order.
  if (!isEnabled) return null;
  return (
    <>
      <Button
        variant="frameless"
        size="small"
        label={text("chatPage.devTools")}
        onPress={() => setVisible(true)}
      />
      <DevToolsModal visible={visible} onRequestClose={() => setVisible(false)} />
    </>
  );
}

function DevToolsModal(dialog: { visible: boolean; onRequestClose: () => void }) {
  const { env, apiDomain } = useChatSelector(({ environment }) => environment);
  const conversationId = useChatSelector(({ chat }) => chat.conversationId);
  // One entry is one line of the text area, whose height is taken from the length of this array; a
  // new entry needs no other change.
  const lines = [
    `Environment: ${env}`,
    `API Domain: ${apiDomain}`,
    `Conversation ID: ${conversationId}`,
    `Package Version: ${PACKAGE_VERSION}`,
  ];
  return (
    <BaseModal {...dialog} modalHeader={text("chatPage.devTools")}>
      <TextArea
        readonly
        testID="env-configuration"
        label="ZELVO Session Info."
        numberOfLines={lines.length}
        value={lines.join("\n")}
      />
    </BaseModal>
  );
}
