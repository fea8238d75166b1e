import { logger } from "@quarvel/core/logger";
import { until } from "@quarvel/core/utils/pure";
import type { CameraHandle } from "@quarvel/platform/camera";
import { permission } from "@quarvel/platform/permissions";
import { useEffect, useRef, useState } from "react";
import type { Capture } from "../activation/activationService";

const MAX_VIDEO_SECONDS = 15;

/** "refused" and "missing" have no picture; "captureFailed" has one and may try again. */
type CameraState = "asking" | "refused" | "missing" | "starting" | "ready" | "capturing" | "captureFailed";

export function useCapture(isVideo: boolean, onCapture: (capture: Capture) => void) {
  const camera = useRef<CameraHandle>(null);
  const [state, setState] = useState<CameraState>("asking");
  const isOpen = useRef(true);

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  useEffect(() => {
    if (state === "asking") void askForCamera(isVideo).then(setState);
  }, [state, isVideo]);

  async function pressShutter() {
    if (!camera.current || state === "starting") return;
    if (state === "capturing") return camera.current.stopRecording();
    setState("capturing");
    const [error, media] = await until(
      isVideo ? camera.current.record({ maxSeconds: MAX_VIDEO_SECONDS }) : camera.current.takePicture(),
    );
    // Closing the camera ends a recording too, which the customer has not asked to send.
    if (!isOpen.current) return;
    if (!error) return onCapture({ uri: media.uri, isVideo });
    logger.warn("A capture failed", error);
    setState("captureFailed");
  }

  return { camera, state, setState, pressShutter };
}

async function askForCamera(isVideo: boolean): Promise<CameraState> {
  const [, status] = await until(permission.request("camera"));
  if (status === "denied" || status === "blocked") return "refused";
  if (status !== "granted") return "missing";
  if (isVideo) await until(permission.request("microphone"));
  return "starting";
}
