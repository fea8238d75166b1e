import { playAudio } from "@quarvel/platform/video";

const SAMPLES_A_SECOND = 16_000;
const NOTES_HZ = [784, 1175];
const NOTE_SAMPLES = 0.13 * SAMPLES_A_SECOND;
const LOUDEST = 0.25 * 0x7fff;

const bytes = (value: number, count: number) =>
  String.fromCharCode(...Array.from({ length: count }, (_, place) => (value >> (8 * place)) & 0xff));

/** A note that swells at once and dies away, so that neither end clicks. */
function note(hertz: number): string {
  return Array.from({ length: NOTE_SAMPLES }, (_, sample) => {
    const progress = sample / NOTE_SAMPLES;
    const loudness = Math.min(progress * 20, 1) * (1 - progress) ** 2;
    const wave = Math.sin((2 * Math.PI * hertz * sample) / SAMPLES_A_SECOND);
    return bytes(Math.round(LOUDEST * loudness * wave), 2);
  }).join("");
}

/** A WAV file of one channel and 16 bits a sample. */
function toneUri(): string {
  const chunk = (name: string, content: string) => name + bytes(content.length, 4) + content;
  const rates = bytes(SAMPLES_A_SECOND, 4) + bytes(2 * SAMPLES_A_SECOND, 4);
  const format = bytes(1, 2) + bytes(1, 2) + rates + bytes(2, 2) + bytes(16, 2);
  const file = chunk("RIFF", `WAVE${chunk("fmt ", format)}${chunk("data", NOTES_HZ.map(note).join(""))}`);
  return `data:audio/wav;base64,${btoa(file)}`;
}

let uri: string | undefined;

/** Two short rising notes: a message has come. */
export function playMessageTone(): void {
  uri ??= toneUri();
  playAudio(uri);
}
