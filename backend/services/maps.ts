/*
 * Answers static map requests with a painted PNG after checking the key, the centre and the size.
 */
import { paintMap } from '../pictures';
import { refuse } from '../service';
import type { Service } from '../service';

const LARGEST = 640;

/** Stands in for the static maps: whatever the address, a few streets around a marker. */
export const service: Service = {
  routes: {
    'GET /outside/maps/maps/api/staticmap': ({ query }) => {
      if (query.get('key') !== 'development-maps') refuse(403, 'The key is not valid');
      // "300x200" gives 300 and 200. A missing size gives 0 for both, which the check below
      // refuses.
      const [width = 0, height = 0] = (query.get('size') ?? '').split('x').map(Number);
      if (
        !query.get('center') ||
        ![width, height].every((side) => Number.isInteger(side) && side > 0)
      )
        refuse(400, 'center and size are needed');
      // Each side is capped separately, so 1280x400 becomes 640x400.
      return {
        headers: { 'content-type': 'image/png' },
        body: paintMap(Math.min(width, LARGEST), Math.min(height, LARGEST)),
      };
    },
  },
};
