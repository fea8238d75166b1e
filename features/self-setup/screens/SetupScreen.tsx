/*
 * Puts around a step's card what it needs to be answered. SetupScreen picks the element set, then
 * draws Step once the flow has a card, or NoStep while it has none. Step gathers form, selection,
 * camera and tray into one StepActions object, which the card's elements reach through
 * ActionContext. A press goes from there to activation.onActionSubmit, by way of the camera when a
 * capture is wanted, and is remembered so that it can be repeated. The exit question is drawn
 * beside both views, so it can come up in either.
 */
import type { CardNode } from "@quarvel/frame/adaptive-cards";
import { Button } from "@quarvel/ui/design-system/button";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { KeyboardAvoider } from "@quarvel/ui/design-system/modal";
import { StepGuide } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { SpokenText } from "@quarvel/ui/page-pieces";
import { type ReactNode, useMemo, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { Capture } from "../activation/activationService";
import { CSICamera } from "../camera/CSICamera";
import type { ActionData } from "../document/activationResponse";
import { ActionContext, type StepActions } from "../elements/ActionContext";
import { CSILoader, ExclamationTriangleInOrangeCircleSVG } from "../elements/artwork";
import { CSIModalTray } from "../elements/CSIModalTray";
import { ElementSetContext, NEWER_SET, OLDER_SET } from "../elements/elementSets";
import { useSetupForm } from "../elements/useSetupForm";
import { text } from "../texts";
import { CSIExitConfirmationModal } from "./CSIExitConfirmationModal";
import type { SetupFlow } from "./useSetupFlow";

const LOADING_HEIGHT = 200;

interface SetupScreenProps {
  flow: SetupFlow;
  header: ReactNode;
  /** The step's card in the screen's layout. */
  children: ReactNode;
}

/** All that the two screens share around a card: waiting, failing, the camera, the tray and the way out. */
export function SetupScreen({ flow, header, children }: SetupScreenProps) {
  const { surfaceNeutral } = useColors();
  const { bottom } = useSafeAreaInsets();
  // stepNumber is also the key of Step below. A new number mounts a new Step, which is how the
  // form, the selection, the camera and the tray start afresh without being reset one by one.
  const { step, stepNumber, setup, exit } = flow;

  return (
    <ElementSetContext value={setup.isOlder ? OLDER_SET : NEWER_SET}>
      <KeyboardAvoider style={[styles.fill, { backgroundColor: surfaceNeutral }]}>
        {header}
        <View style={[styles.fill, { paddingBottom: bottom }]}>
          <StepGuide step={stepNumber}>
            {step.adaptiveCard ? (
              <Step key={stepNumber} flow={flow}>
                {children}
              </Step>
            ) : (
              <NoStep failure={flow.failure} />
            )}
          </StepGuide>
        </View>
      </KeyboardAvoider>
      <CSIExitConfirmationModal
        isVisible={exit.showExitConfirmation}
        onCancelClick={exit.handleExitModalCancel}
        onAcceptClick={exit.handleExitModalAccept}
      />
    </ElementSetContext>
  );
}

/**
 * The two actions that can send. Storing the name and not the function lets a later call pick the
 * current version, with the current form and selection in it.
 */
type Sender = "handleAction" | "handleTrayAction";

/** What is typed, chosen or opened on a step ends with it. */
function Step({ flow, children }: { flow: SetupFlow; children: ReactNode }) {
  const { activation, isBusy, failure, setup } = flow;
  const { ban, isOlder } = setup;
  const form = useSetupForm();
  const [selectedItems, setSelectedItems] = useState<string[]>([]);
  // Set while the camera is open. It holds the data of the action that asked for the capture, and
  // the sender that gets both afterwards.
  const [camera, setCamera] = useState<{ data: ActionData; sender: Sender }>();
  const [tray, setTray] = useState<{ card?: CardNode; isOpen: boolean }>({ isOpen: false });
  // Another try sends it with what is typed and chosen by then. A press that only opens the phone's settings is none.
  const pressed = useRef<{ sender: Sender; data: ActionData; capture?: Capture }>(undefined);

  // Memoised because it is the value of ActionContext: a new object at each render would make all
  // its readers render again.
  const actions = useMemo((): StepActions => {
    // Spreading false adds nothing, so a post has no selectedItems key when nothing is chosen, or
    // on the older screen.
    const selection = !isOlder && selectedItems.length > 0 && { selectedItems };

    // Sends the step's own answer. Where form.submit gives no values, nothing is posted and the
    // press isn't remembered. On equal keys the later spread wins: form values over the action's
    // data, the selection over both.
    function handleAction(data: ActionData, capture?: Capture) {
      // Closed before the form is checked, so a field that is refused isn't hidden behind the
      // tray.
      setTray(closed);
      const values = form.submit();
      if (values && activation.onActionSubmit({ ...data, ...values, ...selection }, capture))
        pressed.current = { sender: "handleAction", data, capture };
    }

    // Doesn't ask the step's form, so a wrong field beneath the tray can't hold up help from it.
    // The form's values aren't added either: what the tray's own inputs hold has to be in data
    // already.
    function handleTrayAction(data: ActionData, capture?: Capture) {
      setTray(closed);
      if (activation.onActionSubmit({ ...data, ...selection }, capture))
        pressed.current = { sender: "handleTrayAction", data, capture };
    }

    return {
      ban,
      form,
      isBusy,
      selectedItems,
      setSelectedItems,
      handleAction,
      handleTrayAction,
      // Checked before the camera opens: a capture that cannot be sent would be lost.
      handleCamera: (data) => form.submit() && setCamera({ data, sender: "handleAction" }),
      // Opens without the form check of handleCamera, in line with handleTrayAction.
      handleTrayCamera: (data) => setCamera({ data, sender: "handleTrayAction" }),
      handleShowModal(card, analyticsId) {
        activation.reportAnalyticsByKey(analyticsId);
        setTray({ card, isOpen: true });
      },
      handleNetworkChange: activation.showStoredNetwork,
    };
  }, [activation, ban, form, isBusy, isOlder, selectedItems]);

  // Goes through the current actions, so the values are gathered anew. It does nothing as long as
  // no press was taken.
  function repeat() {
    const { sender, data, capture } = pressed.current ?? {};
    if (sender && data) actions[sender](data, capture);
  }

  // A failure with a reason shows that reason and no link. One without shows the general words and
  // Try again, which prefers the failure's own retry to repeating the press. The tray is hidden
  // while the camera is up but stays marked as open, so closing the camera without a capture
  // brings it back.
  return (
    <ActionContext value={actions}>
      {failure && (
        <View style={styles.notice}>
          <InlineMessage
            isSpoken
            preset="urgent"
            showBackplate
            message={failure.reason || text(`selfSetup.failed.${failure.of}`)}
            link={
              failure.reason
                ? undefined
                : { text: text("selfSetup.tryAgain"), onPress: failure.retry ?? repeat }
            }
          />
        </View>
      )}
      {children}
      {isBusy && (
        <View style={styles.working}>
          <CSILoader />
        </View>
      )}
      <CSIModalTray
        adaptiveCard={tray.card}
        isVisible={tray.isOpen && !camera}
        closeModal={() => setTray(closed)}
      />
      {camera && (
        <CSICamera
          uiData={camera.data.uiData}
          onClose={() => setCamera(undefined)}
          onCapture={(capture) => {
            setCamera(undefined);
            // camera is still the value from this render, so clearing the state first doesn't take
            // its data away.
            actions[camera.sender](camera.data, capture);
          }}
        />
      )}
    </ActionContext>
  );
}

/** The tray keeps its card while it slides away. */
const closed = (tray: { card?: CardNode }) => ({ ...tray, isOpen: false });

/**
 * Stands in while there is no card: a loader until something fails, then the words for that
 * failure with its own retry. There is no press to repeat yet.
 */
function NoStep({ failure }: Pick<SetupFlow, "failure">) {
  return (
    <View style={styles.middle}>
      {failure ? (
        <>
          <ExclamationTriangleInOrangeCircleSVG />
          <SpokenText
            text={text(`selfSetup.failed.${failure.of}`)}
            styleName="headingLgBold"
            customStyle={styles.centred}
          />
          <Button label={text("selfSetup.tryAgain")} onPress={failure.retry} />
        </>
      ) : (
        <View style={styles.loading}>
          <CSILoader />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  notice: { paddingHorizontal: Space.lg, paddingTop: Space.md },
  working: { position: "absolute", top: -Space.xs, left: 0, right: 0, pointerEvents: "none" },
  middle: { flex: 1, alignItems: "center", justifyContent: "center", gap: Space.lg, padding: Space.lg },
  loading: { height: LOADING_HEIGHT, justifyContent: "center" },
  centred: { textAlign: "center" },
});
