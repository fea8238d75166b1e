import type { FileToSave, ImageLimits, PickedFile } from "./types";

/** From the phone's pictures; null when the customer chooses none. */
export declare function pickImage(): Promise<PickedFile | null>;
export declare function takePicture(): Promise<PickedFile | null>;
/** Types such as "application/pdf" or "image/*"; without any, every file. */
export declare function pickDocument(types?: string[]): Promise<PickedFile | null>;
/** The picture in a form that our back end takes: phones make HEIC, it wants JPEG. */
export declare function toUploadableUri(uri: string): Promise<string>;
/** The picture re-encoded as JPEG within these limits. */
export declare function compressImage(uri: string, limits: ImageLimits): Promise<PickedFile>;
export declare function readBase64(uri: string): Promise<string>;
/** Keeps the file where the customer finds it again (documents or downloads); answers its address. */
export declare function saveFile(file: FileToSave): Promise<string>;
/** Hands the file to an app that shows it. */
export declare function openFile(uri: string, mimeType: string): Promise<void>;
