/*
 * Puts buttons on the page that launch a simulated challenge and report an outcome through the
 * global callback that the client script uses. The spy wraps that callback, and the messenger
 * passes each step on.
 */
import type { PageBotDefence } from '../corePxHandler';
import { pxGlobals } from '../pxGlobals';
import { DebugMessages } from './debugTexts';
import type { DoctorAppMessenger } from './DoctorAppMessenger';
import type { DoctorAppSpy } from './DoctorAppSpy';
import { runSimulatedChallenge } from './runSimulatedChallenge';

const PRESENT_BUTTON_ID = 'core-px-present-challenge';
const BUTTON_WIDTH = 180;

function addButton(title: string, position: number, onPress: () => void): HTMLButtonElement {
  const button = document.createElement('button');
  button.textContent = title;
  // Positions count from the right edge: 0 gives 16px, 1 gives 16 + 188 = 204px.
  button.style.cssText = `position: fixed; right: ${16 + position * (BUTTON_WIDTH + 8)}px; bottom: 16px;
    width: ${BUTTON_WIDTH}px; height: 44px; z-index: 2147483647`;
  button.addEventListener('click', onPress);
  document.body.append(button);
  return button;
}

/** Buttons by which a developer sees a challenge and decides how it ends. */
export class DoctorApp {
  constructor(
    readonly module: PageBotDefence,
    readonly messenger: DoctorAppMessenger,
    readonly spy: DoctorAppSpy,
  ) {}

  addDebugButtons(appId: string) {
    // The id marks a page that already has its button, so a repeated call adds nothing.
    if (document.getElementById(PRESENT_BUTTON_ID)) return;
    const present = addButton('Present PX Challenge', 0, () => {
      present.hidden = true;
      this.#present(appId, () => {
        present.hidden = false;
      });
    });
    present.id = PRESENT_BUTTON_ID;
  }

  #present(appId: string, onPassed: () => void) {
    const emit = (message: string) => this.messenger.emit(message);
    emit(DebugMessages.PxChallengeLaunch);
    // The spy first looks after 100 ms. By then the challenge started on the next line has
    // installed its own function, so a leftover from an earlier challenge isn't wrapped.
    this.#watchOutcome(emit);
    void runSimulatedChallenge(this.module, appId, emit);
    // The handler refers to both buttons, which exist by the time a click can run it.
    const pass = addButton('Pass PX Challenge', 1, () => {
      pxGlobals._pxOnCaptchaSuccess?.(true);
      pass.remove();
      fail.remove();
      onPassed();
    });
    // Takes the place of the hidden present button. It stays after a press, since a failed
    // challenge goes on.
    const fail = addButton('Fail PX Challenge', 0, () => pxGlobals._pxOnCaptchaSuccess?.(false));
  }

  /** A failed captcha is shown again with a new function, which is watched in its turn. */
  #watchOutcome(emit: (message: string) => void) {
    this.spy.addSpyListen(globalThis, '_pxOnCaptchaSuccess', ({ args: [isPassed] }) => {
      emit(isPassed === true ? DebugMessages.PxChallengeSuccess : DebugMessages.PxChallengeFail);
      if (isPassed !== true) this.#watchOutcome(emit);
    });
  }
}
