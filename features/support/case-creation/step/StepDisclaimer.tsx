/*
 * Shows a step that asks for nothing: a picture, a text, a message and one button. If the step has
 * a destination, the button leads on to it through useWayOn; if not, it calls onDone.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { Words } from "@quarvel/ui/page-pieces";
import { text } from "../texts";
import { useStep } from "../useStep";
import { useWayOn } from "../useWayOn";
import { CaseCreationIcon } from "./CaseCreationIcon";
import { StepMessage } from "./StepMessage";
import { StepPage } from "./StepPage";

/** A step that only tells something: what will happen, or why no case is needed. */
export function StepDisclaimer({ onDone }: { onDone: () => void }) {
  const context = useStep();
  const { destination, icon = "", body, footerMessage, pageLabels } = context.step;
  const { goOn, isLoading, isLeaving } = useWayOn(context);
  // Uses || so that an empty label from the step also gives way to the default text.
  const label = pageLabels?.buttonLabel || text(destination ? "caseCreation.continue" : "caseCreation.done");

  function leave() {
    // Covers both ways out: while isLeaving() holds, another press neither goes on again nor calls
    // onDone.
    if (isLeaving()) return;
    if (destination) goOn({ destination });
    else onDone();
  }

  return (
    <StepPage
      context={context}
      picture={<CaseCreationIcon icon={icon} />}
      footer={<Button label={label} showSpinner={isLoading} onPress={leave} />}
    >
      <Words styleName="bodyBaseRegular" color="textBody" text={body} />
      <StepMessage message={footerMessage} callingNumber={context.contactNumber} />
    </StepPage>
  );
}
