import type { TextRequest } from '../services/textInput';

/** A field of the page over the game: the phone's own keyboard comes with it. */
export function askInPage({ value, placeholder, maxLength, tidy }: TextRequest): Promise<string | null> {
  return new Promise((resolve) => {
    const form = document.createElement('form');
    form.className = 'text-input';
    const field = document.createElement('input');
    Object.assign(field, { value, placeholder, maxLength, enterKeyHint: 'done', autocomplete: 'off' });
    const ok = document.createElement('button');
    ok.textContent = '✓';
    form.append(field, ok);
    const tidyUp = () => {
      const kept = tidy(field.value);
      if (kept !== field.value) field.value = kept;
    };
    // Letters that are still being put together are not yet text.
    field.addEventListener('input', (event) => (event as InputEvent).isComposing || tidyUp());
    field.addEventListener('compositionend', tidyUp);
    const finish = (text: string | null) => {
      form.remove();
      resolve(text);
    };
    form.addEventListener('submit', (event) => {
      event.preventDefault();
      finish(field.value);
    });
    form.addEventListener('pointerdown', (event) => event.target === form && finish(field.value));
    field.addEventListener('keydown', (event) => event.key === 'Escape' && finish(null));
    document.body.append(form);
    field.select();
    field.focus();
  });
}
