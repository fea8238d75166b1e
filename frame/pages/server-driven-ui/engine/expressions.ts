import { evaluateExpression } from "@quarvel/core/utils/pure";
import type { Expression, LayoutData } from "@quarvel/frame/pages/server-driven-ui/format";

/** A bare expression read as yes or no. */
export const isTrue = (condition: Expression, data: LayoutData): boolean =>
  evaluateExpression(`\${ !!(${condition}) }$`, data) === true;

/** The list that a bare expression names; nothing if it is none. */
export function listIn(data: LayoutData, expression: Expression): unknown[] | undefined {
  const list = evaluateExpression(`\${${expression}}$`, data);
  return Array.isArray(list) ? list : undefined;
}

/** Some layouts leave out the sign that ends an expression. */
const UNFINISHED = /^\$\{[^{}]*\}$/;

export const valueOfText = (text: string, data: LayoutData): unknown =>
  evaluateExpression(UNFINISHED.test(text) ? `${text}$` : text, data);
