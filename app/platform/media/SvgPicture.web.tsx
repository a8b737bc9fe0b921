import type * as Phone from './SvgPicture';

export const SvgPicture: typeof Phone.SvgPicture = ({ uri, height }) => (
  <img src={uri} alt="" draggable={false} style={{ height, flexShrink: 0 }} />
);
