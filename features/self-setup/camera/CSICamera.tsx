/*
 * Shows the camera with an outline of the equipment, an instruction and a shutter, or an
 * explanation when there is no camera to use. One state, held by useCapture, decides which of the
 * two is drawn, whether the shutter can be pressed and what the instruction says. The camera view
 * reports back into that state when it is ready or fails, and a retry sets it to "asking" again.
 * The finished capture goes from the hook to the caller.
 */
import { CameraView } from "@quarvel/platform/camera";
import { openAppSettings } from "@quarvel/platform/links";
import { Button } from "@quarvel/ui/design-system/button";
import { ModalWindow } from "@quarvel/ui/design-system/modal";
import { StatusBarSigns } from "@quarvel/ui/design-system/status-bar";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { Capture } from "../activation/activationService";
import type { UiData } from "../document/activationResponse";
import { MetadataButtonType } from "../document/vocabulary";
import { text } from "../texts";
import { EquipmentOutline, IphoneCameraButton } from "./outlines";
import { useCapture } from "./useCapture";

/**
 * Kept outside the component, so the camera view gets the same object at each render. It applies
 * to photos and videos alike.
 */
const CAMERA_FORMAT = { width: 1280, height: 720, fps: 30 };

interface CSICameraProps {
  uiData?: UiData;
  /**
   * Handed to useCapture and not called here. Nothing in this component closes the window after
   * it, so that is left to the caller.
   */
  onCapture: (capture: Capture) => void;
  /**
   * Called for the system's back request, the chevron and the "go back" button. The window is
   * visible for as long as the component is mounted, so the caller closes it by no longer
   * rendering it.
   */
  onClose: () => void;
}

/** A window of its own, so that it covers the flow's header too and takes the back button. */
export function CSICamera({ uiData = {}, onCapture, onClose }: CSICameraProps) {
  const { uiGenericScrim, colorWhite, colorGray800, iconUrgent } = useColors();
  // The back button and the controls are positioned absolutely, so the insets are added by hand to
  // keep them off the system's bars.
  const insets = useSafeAreaInsets();
  // Anything but the image type means video, including metadata that is missing altogether.
  const isVideo = uiData.buttonType !== MetadataButtonType.image;
  // While the state is "asking" no camera view is mounted. In "starting" it is mounted but the
  // shutter stays disabled, until onReady moves the state to "ready". The shutter stays enabled
  // while capturing, because a second press has to be able to stop a video.
  const { camera, state, setState, isMuted, pressShutter } = useCapture(isVideo, onCapture);
  // A photo passes through "capturing" too, but must not turn the shutter red or announce a
  // recording.
  const isRecording = isVideo && state === "capturing";
  // Used for the label of a video's shutter only; a photo has "takePhoto" instead.
  const shutter = isRecording ? "stopVideo" : "startVideo";
  // Gives "recording", "captureFailed" or false. The word is also the last part of the text key,
  // so a failed capture shows selfSetup.camera.captureFailed.
  const notice = (isRecording && "recording") || (state === "captureFailed" && state);
  // A notice takes the place of the service's instruction for as long as its state lasts. With
  // neither of them the box is not drawn.
  const instruction = notice ? text(`selfSetup.camera.${notice}`) : uiData.cameraInstruction;

  return (
    <ModalWindow
      isVisible
      onRequestClose={onClose}
      animationType="fade"
      accessibilityLabel={text("selfSetup.camera.picture")}
    >
      {state === "refused" || state === "missing" ? (
        <NoCamera reason={state} onRetry={() => setState("asking")} onClose={onClose} />
      ) : (
        <View style={[styles.screen, { backgroundColor: colorGray800 }]}>
          <StatusBarSigns isOnDark />
          {state !== "asking" && (
            <CameraView
              ref={camera}
              mode={isVideo ? "video" : "picture"}
              format={CAMERA_FORMAT}
              isMuted={isMuted}
              onReady={() => setState("ready")}
              onError={() => setState("missing")}
              accessibilityLabel={text("selfSetup.camera.picture")}
              style={StyleSheet.absoluteFill}
            />
          )}
          <View style={styles.outline}>
            <EquipmentOutline overlayType={uiData.cameraOverlay} />
          </View>
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={text("selfSetup.camera.back")}
            onPress={onClose}
            style={[styles.back, { top: insets.top + Space.md, backgroundColor: uiGenericScrim }]}
          >
            <MyQuarvelIcons.ChevronLeft size={IconSize._MD} color={colorWhite} />
          </Pressable>
          <View style={[styles.controls, { bottom: insets.bottom + Space.xl }]}>
            {instruction ? (
              <View
                style={[styles.instruction, { backgroundColor: uiGenericScrim }]}
                accessibilityLiveRegion="polite"
              >
                <Text
                  text={instruction}
                  styleName="bodyBaseMedium"
                  customStyle={[styles.centred, { color: colorWhite }]}
                />
              </View>
            ) : null}
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={text(`selfSetup.camera.${isVideo ? shutter : "takePhoto"}`)}
              disabled={state === "asking" || state === "starting"}
              onPress={pressShutter}
            >
              <IphoneCameraButton color={isRecording ? iconUrgent : colorWhite} />
            </Pressable>
          </View>
        </View>
      )}
    </ModalWindow>
  );
}

interface NoCameraProps {
  /**
   * Forms the text keys, such as refusedTitle and refused, so a new reason needs both texts. Only
   * "refused" offers the app settings, which then become the main button and make the retry
   * secondary.
   */
  reason: "refused" | "missing";
  /**
   * Leads back to "asking", which replaces this explanation with the camera screen.
   */
  onRetry: () => void;
  onClose: () => void;
}

function NoCamera({ reason, onRetry, onClose }: NoCameraProps) {
  const { surfaceNeutral } = useColors();
  return (
    <ScrollView style={{ backgroundColor: surfaceNeutral }} contentContainerStyle={styles.explanation}>
      <View style={styles.icon}>
        <MyQuarvelIcons.Camera size={IconSize._4XL} />
      </View>
      <Text
        text={text(`selfSetup.camera.${reason}Title`)}
        styleName="headingLgBold"
        accessibilityRole="header"
        customStyle={styles.centred}
      />
      <Text
        text={text(`selfSetup.camera.${reason}`)}
        styleName="bodyBaseRegular"
        customStyle={styles.centred}
      />
      {reason === "refused" && (
        <Button label={text("selfSetup.camera.openSettings")} onPress={() => openAppSettings()} />
      )}
      <Button
        label={text("selfSetup.tryAgain")}
        variant={reason === "refused" ? "secondary" : "primary"}
        onPress={onRetry}
      />
      <Button label={text("selfSetup.camera.goBack")} variant="frameless" onPress={onClose} />
    </ScrollView>
  );
}

/**
 * The outline's bottom margin lifts it above the centre, away from the controls. In the
 * explanation, flexGrow centres short content and still lets long content scroll.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center", justifyContent: "center" },
  outline: { marginBottom: Space._4Xl * 2 },
  back: {
    position: "absolute",
    left: Space.md,
    width: 44,
    height: 44,
    borderRadius: BorderRadius.full,
    alignItems: "center",
    justifyContent: "center",
  },
  controls: { position: "absolute", left: Space.lg, right: Space.lg, alignItems: "center", gap: Space.lg },
  instruction: { paddingHorizontal: Space.md, paddingVertical: Space.xs, borderRadius: BorderRadius._12 },
  centred: { textAlign: "center" },
  explanation: { flexGrow: 1, justifyContent: "center", gap: Space.md, padding: Space.lg },
  icon: { alignItems: "center" },
});
