import { Readable } from "node:stream";
import fastifyMultipart from "@fastify/multipart";
import type { FastifyInstance, FastifyRequest } from "fastify";
import type { Chunks, GuestCall, UploadedFile } from "./routes";

export const MAX_BODY_BYTES = 32 * 1024 * 1024;

export interface Size {
  bytes: number;
}

/** What a route gets of a request's body, and what the journal keeps of it. */
export interface Received extends Pick<GuestCall, "body" | "files" | "upload"> {
  noted: unknown;
}

export async function acceptAllBodies(server: FastifyInstance) {
  server.addContentTypeParser("*", { parseAs: "string" }, (_request, body, done) => done(null, body));
  server.addContentTypeParser("application/json", { parseAs: "string" }, (_request, body, done) =>
    done(null, parseJson(String(body))),
  );
  server.addContentTypeParser("application/octet-stream", (_request, bytes, done) => done(null, bytes));
  await server.register(fastifyMultipart, { limits: { fileSize: MAX_BODY_BYTES } });
}

export async function receive(request: FastifyRequest): Promise<Received> {
  const { body } = request;
  if (body instanceof Readable) {
    const size = { bytes: 0 };
    return { body: undefined, files: [], upload: counted<Buffer>(body, size), noted: size };
  }
  const upload = counted<Buffer>([], { bytes: 0 });
  // Routes change their world with what they got: the journal keeps it as it came.
  if (!request.isMultipart()) return { body, files: [], upload, noted: structuredClone(body) };

  const fields: Record<string, unknown> = {};
  const files: UploadedFile[] = [];
  for await (const part of request.parts()) {
    const { fieldname: field, mimetype: type } = part;
    if (part.type === "field") fields[field] = part.value;
    else files.push({ field, name: part.filename, type, content: await part.toBuffer() });
  }
  const sizes = files.map(({ content, ...file }) => ({ ...file, bytes: content.length }));
  return { body: fields, files, upload, noted: { ...fields, files: sizes } };
}

export const toStream = (chunks: Chunks, size: Size) =>
  Readable.from(counted(chunks, size), { objectMode: false });

async function* counted<Chunk extends string | Uint8Array>(
  chunks: AsyncIterable<Chunk> | Chunk[],
  size: Size,
): AsyncGenerator<Chunk> {
  for await (const chunk of chunks) {
    size.bytes += Buffer.byteLength(chunk);
    yield chunk;
  }
}

function parseJson(text: string): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return text;
  }
}
