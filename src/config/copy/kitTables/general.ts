export { modal } from '../tables/frame';
export { geoComply } from '../tables/location';

export const regionSelector = {
  confirmRegion: {
    title: 'Location confirmation',
    message: "We'll tailor your Sportsbook experience based on where you're playing from.",
    yes: "Yes, I'm in {regionShort}",
    no: 'Not in {regionFull}?',
    showAllStates: "I'm in a different state",
    hideAllStates: 'Hide states',
    infoTitle: 'Choose your current location.',
    infoMessage: "If you pick a state you're not in, betting won't be available.",
    header: 'Are you in {regionFull}?',
  },
};
