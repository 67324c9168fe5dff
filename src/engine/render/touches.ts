import { designWidth, tree } from '../scene/SceneTree';

/** Milliseconds after which the cursor follows what has changed below it. */
const lookAgain = 200;

/** Sends the page's fingers, mouse and Escape key into the scene tree; the page reaches further than the canvas. */
export function listenForTouches(page: HTMLElement, canvas: HTMLCanvasElement): void {
  const { touches } = tree;
  const scale = () => designWidth / canvas.clientWidth;
  const place = (event: MouseEvent): [number, number] => {
    const box = canvas.getBoundingClientRect();
    return [
      (event.clientX - box.left - box.width / 2) * scale(),
      (box.top + box.height / 2 - event.clientY) * scale(),
    ];
  };
  /** Where the mouse rests; null while it holds something, and for a finger. */
  let mouse: PointerEvent | null = null;
  const point = () => {
    if (mouse) page.style.cursor = touches.invites(...place(mouse)) ? 'pointer' : '';
  };
  const rest = (event: PointerEvent) => {
    mouse = event.pointerType === 'mouse' && !event.buttons ? event : null;
    point();
  };
  // Boards open and close below a mouse that doesn't move.
  setInterval(point, lookAgain);
  page.style.touchAction = 'none';
  page.addEventListener('pointerdown', (event) => {
    if (event.button > 0) return;
    page.setPointerCapture(event.pointerId);
    touches.down(event.pointerId, ...place(event));
    rest(event);
  });
  page.addEventListener('pointermove', (event) => {
    touches.move(event.pointerId, ...place(event));
    rest(event);
  });
  page.addEventListener('pointerup', (event) => {
    touches.up(event.pointerId, ...place(event));
    rest(event);
  });
  page.addEventListener('pointercancel', (event) => touches.cancel(event.pointerId));
  // Else a click follows each touch, into whatever the touch has opened: a text field would lose its keyboard at once.
  page.addEventListener('touchend', (event) => event.preventDefault(), { passive: false });
  page.addEventListener('contextmenu', (event) => event.preventDefault());
  page.addEventListener(
    'wheel',
    (event) => {
      // With this key the browser makes the page larger.
      if (event.ctrlKey) return;
      // Never ask for `deltaMode`: Firefox then counts in lines, and else in pixels as all others do.
      touches.wheel(...place(event), event.deltaX * scale(), event.deltaY * scale());
    },
    { passive: true },
  );
  window.addEventListener('keydown', (event) => {
    // A field of the page has an Escape of its own.
    if (event.key === 'Escape' && !event.repeat && event.target === document.body) touches.escape();
  });
}
