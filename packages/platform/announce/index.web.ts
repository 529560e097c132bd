const KEPT_MS = 5000;

const createRegion = () => {
  const region = document.createElement('div');
  region.setAttribute('aria-live', 'polite');
  region.style.cssText =
    'position:fixed;top:0;width:1px;height:1px;overflow:hidden;white-space:nowrap;clip-path:inset(50%)';
  document.body.append(region);
  return region;
};

let region: HTMLElement | undefined;

/** Tells who hears the app what others see; what is being read comes first. */
export const announce = (text: string) => {
  const place = (region ??= createRegion());
  // Only what comes into a region that is already known is read.
  setTimeout(() => {
    const line = document.createElement('div');
    line.textContent = text;
    place.append(line);
    setTimeout(() => line.remove(), KEPT_MS);
  }, 100);
};

/** Browsers read an alert or a status by themselves when it appears. */
export const useAnnounced = () => {};
