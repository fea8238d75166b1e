/*
 * Carries the camera screen from the permission question to the finished capture. While the state
 * is "asking", an effect requests access and the answer becomes the next state. The caller then
 * fills the camera ref and moves "starting" to "ready" through the returned setState; a press does
 * nothing while the ref is empty or the state is "starting".
 */
import { logger } from "@quarvel/core/logger";
import { useIsMounted } from "@quarvel/core/utils/hooks";
import { until } from "@quarvel/core/utils/pure";
import type { CameraHandle } from "@quarvel/platform/camera";
import { type PermissionKind, type PermissionStatus, permission } from "@quarvel/platform/permissions";
import { useEffect, useRef, useState } from "react";
import type { Capture } from "../activation/activationService";

const MAX_VIDEO_SECONDS = 15;

/** "refused" and "missing" have no picture; "captureFailed" has one and may try again. */
type CameraState = "asking" | "refused" | "missing" | "starting" | "ready" | "capturing" | "captureFailed";

export function useCapture(isVideo: boolean, onCapture: (capture: Capture) => void) {
  const camera = useRef<CameraHandle>(null);
  const [state, setState] = useState<CameraState>("asking");
  const [isMuted, setIsMuted] = useState(false);
  const isMounted = useIsMounted();

  useEffect(() => {
    if (state !== "asking") return;
    void (async () => {
      const answer = await askForCamera();
      if (isVideo && answer === "starting") setIsMuted(isRefusal(await ask("microphone")));
      setState(answer);
    })();
  }, [state, isVideo]);

  // For a film, the first press waits on record and a second only stops it, so the film is
  // delivered once, by the first call. After a success the state stays "capturing".
  async function pressShutter() {
    if (!camera.current || state === "starting") return;
    if (state === "capturing") return camera.current.stopRecording();
    setState("capturing");
    const [error, media] = await until(
      isVideo ? camera.current.record({ maxSeconds: MAX_VIDEO_SECONDS }) : camera.current.takePicture(),
    );
    // Closing the camera ends a recording too, which the customer has not asked to send.
    if (!isMounted.current) return;
    if (!error) return onCapture({ uri: media.uri, isVideo });
    logger.warn("A capture failed", error);
    setState("captureFailed");
  }

  return { camera, state, setState, isMuted, pressShutter };
}

/**
 * A failed request leaves no status, which is not a refusal: the camera then counts as "missing",
 * and the film is not muted.
 */
const ask = async (kind: PermissionKind) => (await until(permission.request(kind)))[1];

const isRefusal = (status?: PermissionStatus) => status === "denied" || status === "blocked";

async function askForCamera(): Promise<CameraState> {
  const status = await ask("camera");
  if (isRefusal(status)) return "refused";
  return status === "granted" ? "starting" : "missing";
}
