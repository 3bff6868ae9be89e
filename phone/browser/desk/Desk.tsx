/*
 * Lays out the desk: the handset with the screen page in an iframe, and the panel once the phone
 * inside it is found.
 */
import { useEffect, useState } from 'react';
import { type BrowserPhone, phoneStarted } from '../browserPhone.ts';
import { Handset } from './Handset.tsx';
import { Panel } from './Panel.tsx';
import './desk.css';

const isGallery = /\/gallery\b/.test(location.pathname);
const query = new URLSearchParams(location.search);
// On /gallery, "?a=1" becomes "/screen.html?a=1&gallery=".
if (isGallery) query.set('gallery', '');
const screenAddress = `/screen.html?${query}`;

/** The phone, and beside it what a person can do to it. */
export function Desk() {
  const [phone, setPhone] = useState<BrowserPhone>();

  useEffect(() => {
    const findPhone = () => setPhone(document.querySelector('iframe')?.contentWindow?.phone);
    window.addEventListener(phoneStarted, findPhone);
    // The phone may have started before the listener was added, so look once right away.
    findPhone();
    return () => window.removeEventListener(phoneStarted, findPhone);
  }, []);

  return (
    <main className="desk">
      <Handset phone={phone} screenAddress={screenAddress} />
      {phone && <Panel phone={phone} isGallery={isGallery} />}
    </main>
  );
}
