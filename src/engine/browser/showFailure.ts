/** Tells the player what happened before any screen of the game can; answers the tap on "again". */
export function showFailure(text: string): Promise<void> {
  return new Promise((resolve) => {
    const page = document.createElement('div');
    page.className = 'failure';
    const message = document.createElement('p');
    message.textContent = text;
    const again = document.createElement('button');
    again.textContent = '重试 · Try again';
    again.onclick = () => {
      page.remove();
      resolve();
    };
    page.append(message, again);
    document.body.append(page);
  });
}
