import { Words } from "@quarvel/features/internet/page";
import { Button } from "@quarvel/ui/design-system/button";
import { text } from "../texts";
import { isKnownScreen, useStep } from "../useStep";
import { CaseCreationIcon } from "./CaseCreationIcon";
import { StepMessage } from "./StepMessage";
import { StepPage } from "./StepPage";

/** A step that only tells something: what will happen, or why no case is needed. */
export function StepDisclaimer({ onDone }: { onDone: () => void }) {
  const context = useStep();
  const { destination, icon = "", body, footerMessage, pageLabels } = context.step;
  const goOn =
    destination && isKnownScreen(destination) && (() => context.caseCreationNavigator(destination));
  const label = pageLabels?.buttonLabel ?? text(goOn ? "caseCreation.continue" : "caseCreation.done");
  return (
    <StepPage
      context={context}
      picture={<CaseCreationIcon icon={icon} />}
      footer={<Button label={label} onPress={goOn || onDone} />}
    >
      <Words styleName="bodyBaseRegular" color="textBody" text={body} />
      <StepMessage message={footerMessage} callingNumber={context.contactNumber} />
    </StepPage>
  );
}
