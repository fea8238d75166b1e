// What turns the sources into pages, for the built app, its development server and the tests.
import { existsSync, readFileSync } from "node:fs";
import { transformAsync } from "@babel/core";
import type { Plugin } from "vite";

const extensions = [
  ".web.tsx",
  ".web.ts",
  ".web.mjs",
  ".web.js",
  ".tsx",
  ".ts",
  ".mjs",
  ".js",
  ".jsx",
  ".json",
];

export const resolve = {
  alias: [{ find: /^react-native$/, replacement: "react-native-web" }],
  extensions,
};

/** How libraries are prepared where the sources are served one by one. */
export const librariesOptions = {
  resolve: {
    extensions,
    mainFields: ["browser", "module", "main"],
    alias: { "react-native": "react-native-web" },
  },
};

/** Reanimated's worklets are functions that Babel has to prepare; everything else is left to the bundler. */
export const worklets: Plugin = {
  name: "worklets",
  enforce: "pre",
  async transform(code, id) {
    const file = id.split("?")[0] ?? id;
    if (file.includes("node_modules") || !/\.tsx?$/.test(file) || !code.includes("react-native-reanimated"))
      return;
    const done = await transformAsync(code, {
      filename: file,
      babelrc: false,
      configFile: false,
      sourceMaps: true,
      parserOpts: { plugins: ["typescript", "jsx"] },
      // Phones run worklets on a thread of their own and need their source as text; browsers would only carry it.
      plugins: [["react-native-worklets/plugin", { omitNativeOnlyData: true }]],
    });
    return done?.code ? { code: done.code, map: done.map } : undefined;
  },
};

/** A picture has twins for sharper screens (`name@2x.png`); the browser loads the one that its screen can show. */
export const pictures: Plugin = {
  name: "pictures",
  enforce: "pre",
  load(id) {
    if (!id.endsWith(".png")) return;
    const files = [id, ...[2, 3].map((density) => id.replace(/\.png$/, `@${density}x.png`))].filter(
      existsSync,
    );
    const imports = files.map((file, index) => `import file${index} from ${JSON.stringify(`${file}?url`)};`);
    const header = readFileSync(id);
    const size = { width: header.readUInt32BE(16), height: header.readUInt32BE(20) };
    return {
      moduleType: "js",
      code: `${imports.join("\n")}
const files = [${files.map((_, index) => `file${index}`)}];
const density = Math.ceil(globalThis.devicePixelRatio ?? 1);
export default { uri: files[Math.min(density, files.length) - 1], ...${JSON.stringify(size)} };`,
    };
  },
};
