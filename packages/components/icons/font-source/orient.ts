type Point = [number, number];
type Step = { command: string; points: Point[] };

const read = (path: string) => {
  const contours: Step[][] = [];
  for (const [, command, numbers] of path.matchAll(/([MLQC])([^MLQCZ]*)/g)) {
    const values = numbers.trim().split(/[ ,]+/).map(Number);
    const points = values.flatMap((x, i): Point[] => (i % 2 ? [] : [[x, values[i + 1]]]));
    if (command === 'M') contours.push([]);
    contours.at(-1)!.push({ command, points });
  }
  return contours;
};

const corners = (contour: Step[]) => contour.map(({ points }) => points.at(-1)!);

const isClockwise = (points: Point[]) =>
  points.reduce((sum, [x, y], i) => {
    const [nextX, nextY] = points[(i + 1) % points.length];
    return sum + x * nextY - nextX * y;
  }, 0) > 0;

const encloses = (points: Point[], [x, y]: Point) =>
  points.filter(([x1, y1], i) => {
    const [x2, y2] = points[(i + 1) % points.length];
    return y1 > y !== y2 > y && x < x1 + ((y - y1) / (y2 - y1)) * (x2 - x1);
  }).length %
    2 ===
  1;

const reversed = (contour: Step[]): Step[] => {
  const points = contour.flatMap((step) => step.points).reverse();
  const steps = contour.slice(1).reverse();
  let taken = 1;
  return [
    { command: 'M', points: [points[0]] },
    ...steps.map(({ command, points: { length } }) => ({
      command,
      points: points.slice(taken, (taken += length)),
    })),
  ];
};

/**
 * Gives the outline of each hole the opposite direction to the outline around it. Otherwise, fonts would fill
 * the holes.
 */
export const orientContours = (path: string) => {
  const contours = read(path);
  return contours
    .map((contour) => {
      const [start] = corners(contour);
      const around = contours.filter((c) => c !== contour && encloses(corners(c), start));
      const isHole = around.length % 2 === 1;
      return isClockwise(corners(contour)) === isHole ? reversed(contour) : contour;
    })
    .map((contour) => contour.map((s) => s.command + s.points.flat().join(' ')).join('') + 'Z')
    .join('');
};
