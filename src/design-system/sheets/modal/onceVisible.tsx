import { type ComponentType, useState } from 'react';

/** A page has many modals that nobody opens: each costs nothing until it is seen for the first time. */
export function onceVisible<Props extends { isVisible: boolean }>(Modal: ComponentType<Props>) {
  return function ModalOnceVisible(props: Props) {
    const [wasVisible, setWasVisible] = useState(props.isVisible);
    if (props.isVisible && !wasVisible) setWasVisible(true);
    return wasVisible ? <Modal {...props} /> : null;
  };
}
