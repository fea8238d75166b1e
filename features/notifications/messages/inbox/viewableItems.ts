/** Which rows are on screen. A row hears of its own coming and going alone, so scrolling draws none anew. */
export function createViewableItemsStore() {
  let viewable = new Set<string>();
  const listeners = new Map<string, (isViewable: boolean) => void>();

  return {
    setViewableIds(ids: string[]) {
      const before = viewable;
      viewable = new Set(ids);
      for (const id of before) if (!viewable.has(id)) listeners.get(id)?.(false);
      for (const id of viewable) if (!before.has(id)) listeners.get(id)?.(true);
    },

    subscribe(id: string, listener: (isViewable: boolean) => void): () => void {
      listeners.set(id, listener);
      return () => void listeners.delete(id);
    },
  };
}

export type ViewableItemsStore = ReturnType<typeof createViewableItemsStore>;
