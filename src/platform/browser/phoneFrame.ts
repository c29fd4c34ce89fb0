type Size = { width: number; height: number };

const WIDEST_PHONE = 500;
const FRAME = { width: 390, minHeight: 600, maxHeight: 800, margin: 12 };

/** The size that the app is laid out for. It stays until the page is loaded again. */
function chooseSize(available: Size): Size {
  if (available.width <= WIDEST_PHONE) return available;
  const height = available.height - 2 * FRAME.margin;
  return {
    width: FRAME.width,
    height: Math.min(FRAME.maxHeight, Math.max(FRAME.minHeight, height)),
  };
}

/**
 * `Dimensions` reads the visual viewport and can't be set in a browser. Overriding the viewport's
 * size makes the frame the window for the app and for every package.
 */
function reportAsWindow(size: Size | undefined) {
  const viewport = window.visualViewport;
  if (!viewport) return;
  for (const side of ['width', 'height'] as const) {
    if (!size) Reflect.deleteProperty(viewport, side);
    else {
      const get = () => size[side] / viewport.scale;
      Object.defineProperty(viewport, side, { get, configurable: true });
    }
  }
}

/**
 * In a window wider than a phone, the page's body becomes a phone in the middle (styled in
 * public/index.html). The layout constants don't follow a resize, so the frame is scaled to fit.
 */
export function framePhone() {
  const page = document.documentElement;
  const measure = (): Size => ({ width: page.clientWidth, height: page.clientHeight });
  let size = chooseSize(measure());

  const place = () => {
    const { width, height } = measure();
    // A phone's browser gets the whole window, whose height follows address bar and keyboard.
    const isFramed = width !== size.width;
    page.classList.toggle('framed', isFramed);
    reportAsWindow(isFramed ? size : undefined);
    if (!isFramed) size = { width, height };

    const scale = Math.min(1, width / size.width, height / size.height);
    const lengths = {
      ...size,
      left: Math.round((width - size.width * scale) / 2),
      top: Math.round((height - size.height * scale) / 2),
    };
    for (const [name, length] of Object.entries(lengths)) {
      page.style.setProperty(`--${name}`, `${length}px`);
    }
    page.style.setProperty('--scale', String(scale));
  };
  place();
  window.addEventListener('resize', place);
}
