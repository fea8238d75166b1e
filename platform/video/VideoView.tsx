import type { ForwardRefExoticComponent, RefAttributes } from "react";
import type { AudioEvents, AudioPlayer, VideoHandle, VideoViewProps } from "./types";

export declare const VideoView: ForwardRefExoticComponent<VideoViewProps & RefAttributes<VideoHandle>>;
/** Sound without a picture, such as a voice message. */
export declare function playAudio(uri: string, events?: AudioEvents): AudioPlayer;
