// The animation loop of older web portals reads this before its first frame.
if (typeof window !== 'undefined') Object.assign(window, { _frameTimestamp: null });

export {};
