export type Point = { x: number; y: number };

const at = ({ x, y }: Point) => `${x.toFixed(1)} ${y.toFixed(1)}`;

/** Path data that bends through the places where a finger was seen; one place alone is a dot. */
export const strokePath = (points: readonly Point[]) => {
  const [first, ...rest] = points;
  if (!first) return '';
  const curves = rest.map((point, index) => {
    const next = rest[index + 1] ?? point;
    return `Q${at(point)} ${at({ x: (point.x + next.x) / 2, y: (point.y + next.y) / 2 })}`;
  });
  return `M${at(first)}l0.1 0${curves.join('')}`;
};
