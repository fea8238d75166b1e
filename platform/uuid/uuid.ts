/** A random version-4 id in its hyphenated form. */
export declare function uuid(): string;
