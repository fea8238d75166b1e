import { getAtPath } from "./paths";

// Layouts and labels from the back end hold small expressions: "${ !(line.isPaused) && usage.gb > 5 }$".
// They read the data they are given and can do nothing else, so they are read here and never run as code.

const TOKEN =
  /\s*(?:(\d+(?:\.\d+)?)|("(?:[^"\\]|\\.)*"|'(?:[^'\\]|\\.)*')|([A-Za-z_$][\w$]*(?:\.[\w$]+|\[\d+\])*)|(===|!==|==|!=|<=|>=|&&|\|\||[<>!()-]))/y;

type Token = { kind: "number" | "text" | "name" | "sign"; text: string };

function tokensOf(expression: string): Token[] {
  const tokens: Token[] = [];
  TOKEN.lastIndex = 0;
  while (TOKEN.lastIndex < expression.trimEnd().length) {
    const match = TOKEN.exec(expression);
    if (!match) throw new SyntaxError(`Unreadable expression: ${expression}`);
    const [, number, text, name, sign] = match;
    if (number) tokens.push({ kind: "number", text: number });
    else if (text) tokens.push({ kind: "text", text: text.slice(1, -1).replace(/\\(.)/g, "$1") });
    else if (name) tokens.push({ kind: "name", text: name });
    else tokens.push({ kind: "sign", text: sign ?? "" });
  }
  return tokens;
}

const WORDS: Record<string, unknown> = { true: true, false: false, null: null, undefined: undefined };

type Operator = (a: never, b: never) => unknown;

/** From the weakest to the strongest. */
const OPERATORS: Record<string, Operator>[] = [
  { "||": (a: unknown, b: unknown) => a || b },
  { "&&": (a: unknown, b: unknown) => a && b },
  {
    "===": (a: unknown, b: unknown) => a === b,
    "!==": (a: unknown, b: unknown) => a !== b,
    // biome-ignore lint/suspicious/noDoubleEquals: payloads carry "5" where a layout says 5
    "==": (a: unknown, b: unknown) => a == b,
    // biome-ignore lint/suspicious/noDoubleEquals: as above
    "!=": (a: unknown, b: unknown) => a != b,
  },
  {
    "<": (a: number, b: number) => a < b,
    ">": (a: number, b: number) => a > b,
    "<=": (a: number, b: number) => a <= b,
    ">=": (a: number, b: number) => a >= b,
  },
];

function evaluate(expression: string, data: object): unknown {
  const tokens = tokensOf(expression);
  const isSign = (text: string) => tokens[0]?.kind === "sign" && tokens[0].text === text;

  function operand(): unknown {
    const token = tokens.shift();
    if (!token) throw new SyntaxError(`Unfinished expression: ${expression}`);
    if (token.kind === "number") return Number(token.text);
    if (token.kind === "text") return token.text;
    if (token.kind === "name") {
      if (Object.hasOwn(WORDS, token.text)) return WORDS[token.text];
      return getAtPath(data, token.text.replace(/\[(\d+)\]/g, ".$1"));
    }
    if (token.text === "!") return !operand();
    if (token.text === "-") return -Number(operand());
    if (token.text !== "(") throw new SyntaxError(`Unexpected ${token.text} in expression: ${expression}`);
    const inner = operation(0);
    if (!isSign(")")) throw new SyntaxError(`Missing ")" in expression: ${expression}`);
    tokens.shift();
    return inner;
  }

  function operation(level: number): unknown {
    const operators = OPERATORS[level];
    if (!operators) return operand();
    let left = operation(level + 1);
    for (
      let sign = tokens[0];
      sign?.kind === "sign" && Object.hasOwn(operators, sign.text);
      sign = tokens[0]
    ) {
      tokens.shift();
      left = (operators[sign.text] as (a: unknown, b: unknown) => unknown)(left, operation(level + 1));
    }
    return left;
  }

  const value = operation(0);
  if (tokens.length) throw new SyntaxError(`Unexpected ${tokens[0]?.text} in expression: ${expression}`);
  return value;
}

/** An unreadable expression has no value: a layout with a slip loses a text, not the page. */
function valueOrNothing(expression: string, data: object): unknown {
  try {
    return evaluate(expression, data);
  } catch {
    return undefined;
  }
}

function textOf(value: unknown): string {
  if (value === undefined || value === null) return "";
  return typeof value === "object" ? JSON.stringify(value) : String(value);
}

const EXPRESSION = /\$\{([\s\S]*?)\}\$/g;

/** A template that is one expression gives its value, of whatever kind; otherwise the text with each filled in. */
export function evaluateExpression(template: string, data: object | null | undefined): unknown {
  const [first] = template.matchAll(EXPRESSION);
  if (first?.[0] === template) return valueOrNothing(first[1] ?? "", data ?? {});
  return template.replace(EXPRESSION, (_, expression: string) =>
    textOf(valueOrNothing(expression, data ?? {})),
  );
}
