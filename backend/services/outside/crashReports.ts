/*
 * Takes crash envelopes, splits their bytes into items and keeps the events among them, titled by
 * their exception or message. The answer repeats the event id from the envelope's first line.
 */
import { fieldsOf } from '../../service';
import type { Service } from '../../service';
import { keepSent } from './sent';

/**
 * Text that is not JSON counts as having no fields, so one unreadable item does not lose the rest
 * of the envelope.
 */
const parsed = (text: string) => {
  try {
    return fieldsOf(JSON.parse(text));
  } catch {
    return {};
  }
};

/** An envelope is a line of headers, then for each item a line of headers and its content. */
const readEnvelope = (bytes: Buffer) => {
  const items: { type: string; content: Record<string, unknown> }[] = [];
  let at = 0;
  // Without a length it reads up to the next line break. Where none is left, indexOf gives -1, the
  // length turns negative and the rest is taken. For "{}\nabc" the first call returns "{}" and
  // moves at to 3, the second returns "abc". Lengths count bytes, hence the work on the buffer and
  // not on a string.
  const take = (length = bytes.indexOf('\n', at) - at) => {
    const end = length < 0 ? bytes.length : at + length;
    const text = bytes.toString('utf8', at, end);
    at = end + 1;
    return text;
  };
  const { event_id: id } = parsed(take());
  while (at < bytes.length) {
    const { type, length } = parsed(take());
    // An item that states its length may hold line breaks in its content; otherwise the content
    // ends with its line.
    items.push({
      type: String(type),
      content: parsed(take(typeof length === 'number' ? length : undefined)),
    });
  }
  return { id, items };
};

/**
 * Only the first exception gives the title, such as "TypeError: x is undefined"; without a type
 * there, the message is used.
 */
const nameOf = (content: Record<string, unknown>) => {
  const { values } = fieldsOf(content.exception);
  const { type, value } = fieldsOf(Array.isArray(values) ? values[0] : undefined);
  return type ? `${String(type)}: ${String(value)}` : String(content.message ?? '');
};

export const crashReportRoutes: Service['routes'] = {
  'POST /api/:project/envelope/': ({ body }) => {
    const { id, items } = readEnvelope(Buffer.isBuffer(body) ? body : Buffer.from(''));
    // Sessions, traces and client reports say nothing that anybody here looks for.
    for (const { type, content } of items)
      if (type === 'event') keepSent('crashReports', type, nameOf(content), content);
    return { body: { id } };
  },
};
