const point = (radius: number, angle: number) =>
  `${(62 + radius * Math.cos(angle)).toFixed(1)} ${(40 + radius * Math.sin(angle)).toFixed(1)}`;

/** SVG path of the seal's scalloped rim. */
export const sealRim = (scallops = 20, radius = 50) => {
  const step = (2 * Math.PI) / scallops;
  const size = radius * Math.sin(step / 2);
  const arcs = Array.from(
    { length: scallops },
    (_, index) =>
      `A${size.toFixed(2)} ${size.toFixed(2)} 0 0 1 ${point(radius, (index + 1) * step)}`,
  );
  return `M${point(radius, 0)}${arcs.join('')}z`;
};
