/** Tells the player what happened before any screen of the game can; answers the tap on the button. */
export function showFailure(text: string, answer = '重试 · Try again'): Promise<void> {
  return new Promise((resolve) => {
    const page = document.createElement('div');
    page.className = 'failure';
    const message = document.createElement('p');
    message.textContent = text;
    const again = document.createElement('button');
    again.textContent = answer;
    again.onclick = () => {
      page.remove();
      resolve();
    };
    page.append(message, again);
    document.body.append(page);
  });
}
