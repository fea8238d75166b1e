/*
 * Builds the test ids of the button that leads back to typing and of the camera overlay's parts.
 * They are kept in one object so that a component and whoever looks for it use the same key.
 */
import { setTestID } from "@quarvel/core/utils/pure";

export const barcodeTestIds = {
  enterManuallyButtonTestId: setTestID("enterManually", "CameraFooter", "ButtonWithIcon"),
  overlayTopContainerTestId: setTestID("overlayTopContainer", "CameraOverlay", "View"),
  overlayBottomContainerTestId: setTestID("overlayBottomContainer", "CameraOverlay", "View"),
  overlayMiddleContainerTestId: setTestID("overlayMiddleContainer", "CameraOverlay", "View"),
  overlayMiddleLeftContainerTestId: setTestID("overlayMiddleLeft", "CameraOverlay", "View"),
  overlayMiddleRightContainerTestId: setTestID("overlayMiddleRight", "CameraOverlay", "View"),
};
