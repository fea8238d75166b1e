export type { Order, OrderRecord } from "./order";
