/*
 * Shows the browser's camera in a video element and takes pictures, recordings and codes from it.
 * One effect opens the stream and closes it again; a second reads codes from the playing video in
 * a loop. Both share the video element and the newest handlers through refs, so a render alone
 * restarts neither. The handle given to the parent works on the same stream and element.
 */
import { type Ref, useEffect, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import { createCodeReader } from "./codeReader.web";
import type { CameraHandle, CameraViewProps, CapturedMedia, CodeType } from "./types";

const LOOK_EVERY_MS = 250;

export function CameraView({
  mode = "picture",
  format,
  isMuted = false,
  onCode,
  codeTypes = ["qr"],
  onReady,
  onError,
  style,
  testID,
  accessibilityLabel,
  ref,
}: CameraViewProps & { ref?: Ref<CameraHandle> }) {
  const video = useRef<HTMLVideoElement>(null);
  const stream = useRef<MediaStream>(undefined);
  const recorder = useRef<MediaRecorder>(undefined);
  // The effects call the handlers through this ref, which each render renews. As dependencies,
  // handlers written inline would reopen the camera at every render.
  const latest = useRef({ onCode, onReady, onError });
  latest.current = { onCode, onReady, onError };

  useImperativeHandle(ref, () => ({
    takePicture: ({ quality = 0.8 } = {}) => pictureOf(video.current, quality),
    record({ maxSeconds } = {}) {
      if (!stream.current) return Promise.reject(new Error("The camera is closed"));
      const parts: Blob[] = [];
      const recording = new MediaRecorder(stream.current);
      recorder.current = recording;
      return new Promise<CapturedMedia>((resolve, reject) => {
        // The recorder hands over its data in pieces. They are joined when it stops, which is also
        // when the promise resolves, whoever stopped it.
        recording.ondataavailable = ({ data }) => parts.push(data);
        recording.onstop = () =>
          resolve({ uri: URL.createObjectURL(new Blob(parts, { type: recording.mimeType })) });
        recording.onerror = () => reject(new Error("The camera recorded nothing"));
        recording.start();
        // An earlier stop doesn't cancel this timer, so it looks at the state first. With 3
        // seconds it fires after 3000 ms; 0 or nothing sets no limit.
        if (maxSeconds)
          setTimeout(() => recording.state === "recording" && recording.stop(), maxSeconds * 1000);
      });
    },
    stopRecording: () => recorder.current?.stop(),
  }));

  const { width, height, fps } = format ?? {};
  // Picture mode and muted video ask for no microphone. A change of this value closes the stream
  // and opens another.
  const audio = mode === "video" && !isMuted;
  useEffect(() => {
    let isGone = false;
    const wanted = {
      video: { facingMode: "environment", width, height, frameRate: fps },
      audio,
    };
    const close = (media?: MediaStream) => {
      for (const track of media?.getTracks() ?? []) track.stop();
    };

    // Where mediaDevices is missing, the optional chain gives undefined, and the rejection put in
    // its place takes the same way to onError as a refusal by the customer.
    (navigator.mediaDevices?.getUserMedia(wanted) ?? Promise.reject(new Error("No camera"))).then(
      async (media) => {
        // The customer may answer the permission prompt after the cleanup has run. The cleanup
        // couldn't know this stream yet, so it is closed here, or the camera would stay on.
        if (isGone || !video.current) return close(media);
        stream.current = media;
        video.current.srcObject = media;
        // A refused play is swallowed, and onReady is still called.
        await video.current.play().catch(() => {});
        latest.current.onReady?.();
      },
      (error) => latest.current.onError?.(String(error?.message ?? error)),
    );
    return () => {
      isGone = true;
      close(stream.current);
    };
  }, [audio, width, height, fps]);

  // An array is new at each render, even with the same types, and would restart the loop. The
  // joined text compares by content: ["qr", "ean13"] is "qr,ean13".
  const types = codeTypes.join();
  const isLooking = Boolean(onCode);
  useEffect(() => {
    if (!isLooking) return;
    let isGone = false;
    (async () => {
      const read = await createCodeReader(types.split(",") as CodeType[]);
      while (!isGone) {
        const code = video.current && (await read(video.current));
        // The cleanup may run while a frame is being read; without this second look a code would
        // be reported after the end.
        if (isGone) return;
        if (code && video.current)
          latest.current.onCode?.({ ...code, position: positionIn(video.current, code.place) });
        // The pause starts after a reading has ended, so readings never overlap, however slow one
        // is.
        await new Promise((resolve) => setTimeout(resolve, LOOK_EVERY_MS));
      }
    })().catch((error) => latest.current.onError?.(`Codes can't be read: ${error}`));
    return () => {
      isGone = true;
    };
  }, [isLooking, types]);

  return (
    <View style={[{ overflow: "hidden", backgroundColor: "#000" }, style]} testID={testID}>
      <video
        ref={video}
        muted
        playsInline
        aria-label={accessibilityLabel}
        style={{ position: "absolute", inset: 0, width: "100%", height: "100%", objectFit: "cover" }}
      />
    </View>
  );
}

/** Where a place of the picture lies in the view, which the picture covers and may reach beyond. */
function positionIn(video: HTMLVideoElement, place: { x: number; y: number }) {
  const { clientWidth, clientHeight, videoWidth, videoHeight } = video;
  // The larger ratio is the one at which the picture fills both sides, as "cover" does. A view of
  // 300 by 600 and a picture of 1200 by 800 give 0.25 and 0.75, so 0.75 counts. A code at 0.6 of
  // the width then lies at 150 + 0.1 * 1200 * 0.75 = 240.
  const scale = Math.max(clientWidth / videoWidth, clientHeight / videoHeight);
  const along = (side: number, pictureSide: number, part: number) =>
    side / 2 + (part - 0.5) * pictureSide * scale;
  return { x: along(clientWidth, videoWidth, place.x), y: along(clientHeight, videoHeight, place.y) };
}

async function pictureOf(video: HTMLVideoElement | null, quality: number): Promise<CapturedMedia> {
  // The width is 0 until the video knows its picture's size, so a camera that is still opening is
  // refused like a missing one.
  if (!video?.videoWidth) throw new Error("The camera is closed");
  const { videoWidth: width, videoHeight: height } = video;
  const canvas = new OffscreenCanvas(width, height);
  canvas.getContext("2d")?.drawImage(video, 0, 0);
  const picture = await canvas.convertToBlob({ type: "image/jpeg", quality });
  return { uri: URL.createObjectURL(picture), width, height };
}
