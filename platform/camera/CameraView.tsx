/*
 * Wraps the camera of expo-camera in the app's own props and handle. Props set how the native view
 * films and what it reports, while pictures and recordings are asked for through the ref.
 */
import { type BarcodeBounds, CameraView as NativeCameraView } from "expo-camera";
import { type Ref, useImperativeHandle, useRef } from "react";
import type { CameraHandle, CameraViewProps } from "./types";

export function CameraView({
  mode = "picture",
  format,
  isMuted = false,
  onCode,
  codeTypes = ["qr"],
  onReady,
  onError,
  ref,
  ...others
}: CameraViewProps & { ref?: Ref<CameraHandle> }) {
  const camera = useRef<NativeCameraView>(null);
  useImperativeHandle(ref, () => ({
    async takePicture({ quality = 0.8 } = {}) {
      // Once the native view is gone the ref is null, and the optional call gives undefined, which
      // becomes an error instead of an empty result.
      const picture = await camera.current?.takePictureAsync({ quality });
      if (!picture) throw new Error("The camera is closed");
      return picture;
    },
    async record({ maxSeconds } = {}) {
      const video = await camera.current?.recordAsync({ maxDuration: maxSeconds });
      if (!video) throw new Error("The camera recorded nothing");
      return video;
    },
    stopRecording: () => camera.current?.stopRecording(),
  }));

  // Of the format just the height counts here: 720 or less gives 720p, more gives 1080p. Without
  // onCode both scanner props stay undefined.
  return (
    <NativeCameraView
      {...others}
      ref={camera}
      mode={mode}
      videoQuality={format && (format.height <= 720 ? "720p" : "1080p")}
      mute={isMuted}
      barcodeScannerSettings={onCode && { barcodeTypes: codeTypes }}
      onBarcodeScanned={
        onCode && (({ data, type, bounds }) => onCode({ text: data, type, position: middleOf(bounds) }))
      }
      onCameraReady={onReady}
      onMountError={onError && (({ message }) => onError(message))}
    />
  );
}

function middleOf(bounds?: BarcodeBounds) {
  // Phones that can't tell where the code lies answer an empty frame.
  if (!bounds?.size.width && !bounds?.size.height) return undefined;
  // Number keeps the plus an addition even if a coordinate comes as text. An origin of 10 and a
  // width of 40 give 30.
  const { origin, size } = bounds;
  return { x: Number(origin.x) + size.width / 2, y: Number(origin.y) + size.height / 2 };
}
