/*
 * Renders the desk into the element "desk", if the page has one.
 */
import { createRoot } from 'react-dom/client';
import { Desk } from './Desk.tsx';

const desk = document.getElementById('desk');
if (desk) createRoot(desk).render(<Desk />);
