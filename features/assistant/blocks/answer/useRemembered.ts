import { Live } from "@quarvel/core/config";

const memories = new WeakMap<object, Map<string, Live<unknown>>>();

/** The memory of one record of an answer. It goes when the conversation does, and never enters the store. */
export function memoryOf<Value>(record: object, name: string, first: () => Value): Live<Value> {
  const memory = memories.get(record) ?? new Map<string, Live<unknown>>();
  memories.set(record, memory);
  if (!memory.has(name)) memory.set(name, new Live<unknown>(first()));
  return memory.get(name) as Live<Value>;
}

/** Like `useState`, but it outlives its row, which the list unmounts while it is scrolled out of sight. */
export function useRemembered<Value>(record: object, name: string, first: () => Value) {
  const memory = memoryOf(record, name, first);
  const remember = (value: Value) => {
    memory.value = value;
  };
  return [memory.useValue(), remember] as const;
}
