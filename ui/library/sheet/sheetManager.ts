import { logger } from "@quarvel/core/logger";

/** A sheet that stands on a screen, ready to be shown. */
interface ReadySheet {
  show(payload: unknown): Promise<void>;
  hide(payload: unknown): Promise<void>;
}

// A screen that is opened twice brings its sheet twice: the newest one answers.
const sheets = new Map<string, ReadySheet[]>();

export function registerSheet(id: string, sheet: ReadySheet): () => void {
  sheets.set(id, [...(sheets.get(id) ?? []), sheet]);
  return () =>
    void sheets.set(
      id,
      (sheets.get(id) ?? []).filter((other) => other !== sheet),
    );
}

const find = (id: string) => sheets.get(id)?.at(-1);

/** Shows and hides sheets by their id, from anywhere. */
export const SheetManager = {
  /** Settles once the sheet is open. */
  async show(id: string, payload?: unknown): Promise<void> {
    const sheet = find(id);
    if (sheet) await sheet.show(payload);
    else logger.warn(`No sheet "${id}" is on screen`);
  },

  /** Settles once the sheet is gone. */
  async hide(id: string, payload?: unknown): Promise<void> {
    await find(id)?.hide(payload);
  },
};
