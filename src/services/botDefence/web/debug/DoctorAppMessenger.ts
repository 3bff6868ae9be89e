type Subscriber = (message: string) => void;

/** Passes on what happens to those who want to know. */
export class DoctorAppMessenger {
  #subscribers: Subscriber[] = [];

  subscribe(subscriber: Subscriber) {
    this.#subscribers.push(subscriber);
  }

  emit(message: string) {
    for (const tell of this.#subscribers) tell(message);
  }
}
