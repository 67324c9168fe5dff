import { designWidth, tree } from '../scene/SceneTree';

/** Sends the page's fingers and mouse into the scene tree. */
export function listenForTouches(canvas: HTMLCanvasElement): void {
  canvas.style.touchAction = 'none';
  const place = (event: PointerEvent): [number, number] => {
    const box = canvas.getBoundingClientRect();
    const scale = designWidth / box.width;
    return [
      (event.clientX - box.left - box.width / 2) * scale,
      (box.top + box.height / 2 - event.clientY) * scale,
    ];
  };
  canvas.addEventListener('pointerdown', (event) => {
    if (event.button > 0) return;
    canvas.setPointerCapture(event.pointerId);
    tree.touches.down(event.pointerId, ...place(event));
  });
  canvas.addEventListener('pointermove', (event) => tree.touches.move(event.pointerId, ...place(event)));
  canvas.addEventListener('pointerup', (event) => tree.touches.up(event.pointerId, ...place(event)));
  canvas.addEventListener('pointercancel', (event) => tree.touches.cancel(event.pointerId));
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
}
