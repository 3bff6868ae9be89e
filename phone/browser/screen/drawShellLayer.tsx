import { createRoot } from 'react-dom/client';
import type { Shell } from '../../modules/shell.ts';
import { ShellLayer } from './ShellLayer.tsx';

export function drawShellLayer(shell: Shell) {
  const layer = document.createElement('div');
  layer.id = 'shell-layer';
  // Beside the body, which may be smaller than the screen.
  document.documentElement.append(layer);
  // The app's modal windows hold the focus within themselves; the shell's own pages stand above them.
  window.addEventListener(
    'focus',
    (event) => {
      if (event.target instanceof Node && layer.contains(event.target)) event.stopPropagation();
    },
    true,
  );
  createRoot(layer).render(<ShellLayer shell={shell} />);
}
