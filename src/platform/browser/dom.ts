/** Makes an element of the simulated phone's own chrome; public/phone.css styles it by class. */
export function element<Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  properties: Partial<HTMLElementTagNameMap[Tag]>,
  ...children: (Node | string)[]
) {
  const made = Object.assign(document.createElement(tag), properties);
  made.append(...children);
  return made;
}

/** Shows an element over the app, inside the phone's frame. */
export function showOverApp(node: HTMLElement) {
  document.body.append(node);
}
