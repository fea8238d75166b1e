/*
 * Shows why a form's last send failed, or nothing without an error: either it may have reached the
 * agent or it wasn't sent. The link puts the form aside.
 */
import { mayHaveArrived } from "@quarvel/core/network";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { text } from "./texts";
import type { AgentFormControl } from "./useAgentForm";

export function SendFailure({ control }: { control: AgentFormControl }) {
  if (!control.error) return null;
  return (
    <InlineMessage
      isSpoken
      preset="urgent"
      showBackplate
      message={text(`agentForms.${mayHaveArrived(control.error) ? "unsure" : "notSent"}`)}
      link={{ text: text("agentForms.putAside"), onPress: control.putAside }}
    />
  );
}
