/** The parts of React's internal fibers that are used here. */
type Fiber = {
  tag: number;
  flags: number;
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
};

/** Runs in the page before React, and counts the rendered components in `renderedComponents`. */
export const countRenderedComponents = () => {
  const components = [0, 1, 11, 14, 15];
  const PERFORMED_WORK = 1;
  const counter = { renderedComponents: 0 };

  const visit = (start: Fiber | null) => {
    for (let fiber = start; fiber; fiber = fiber.sibling) {
      const before = fiber.alternate;
      if (components.includes(fiber.tag) && fiber.flags & PERFORMED_WORK)
        counter.renderedComponents++;
      // If the first child is still the same object, React hasn't re-rendered anything below this component.
      if (!before || before.child !== fiber.child) visit(fiber.child);
    }
  };
  Object.assign(window, {
    counter,
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberUnmount: () => {},
      onCommitFiberRoot: (_id: number, root: { current: Fiber }) => visit(root.current),
    },
  });
};
