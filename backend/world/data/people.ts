/**
 * Crosses two lists of names into every pairing of a first and a last name, once, when the module
 * loads. Both lists are split at single spaces, so each joined piece but the last must end in one:
 * without it two names would fuse, and a doubled space would make an empty name.
 */
const FIRST_NAMES =
  'Ade Alec Amos Andre Arlo Beck Bram Caleb Cyrus Dario Desmond Dex Eamon Elias Emeka Enzo Ezra Felix Finn Gael ' +
  'Gideon Hugo Ike Imran Ivo Jago Jarek Joaquin Jonas Kai Kofi Lars Leif Lorcan Luca Magnus Marek Mateo Milo Nico ' +
  'Niall Obi Omar Otis Pavel Quinn Rafe Ravi Remy Rhys Rocco Sami Sandor Silas Soren Tariq Theo Tobias Uri Viktor ' +
  'Wes Xavi Yannick Zane';

/** Invented, so that no player is a real one. */
const LAST_NAMES =
  'Abernoth Aldervane Arkwell Ashlund Balgrave Barrowick Belquist Brackmoor Cindermane Corvane Crestwick Dalgarth ' +
  'Dornwick Drayvane Dunmarrow Eldermoor Emberlund Falkmere Farrowby Fenwarren Galdermoor Garrowen Glenhask ' +
  'Grimsvale Halvorne Harkwick Haskmoor Hollowick Jarrowind Jorvane Kellbrandt Kestermoor Larkmoor Lindovane ' +
  'Lornquist Marrowell Merrivane Mistelby Moorvance Nethergill Northvane Oakmarrow Ormsgaard Ostervane Pellamore ' +
  'Quarrelby Quillmoor Ravenhask Redvane Rookmere Ruskvale Saltmarrow Selwicken Silverquist Skarrowby Stonemarrow ' +
  'Tarnhollow Tarrowby Thistlevane Umberlund Underhask Valdermere Verrinmoor Wexmarrow Whitlund Wickermane ' +
  'Windhask Wyvernell Yarrowick Yellmoor Zephrane Zorvane';

/**
 * The pairs come grouped by first name, so createLeagues shuffles them before it deals them out by
 * player id.
 */
export const PEOPLE = FIRST_NAMES.split(' ').flatMap((first) => LAST_NAMES.split(' ').map((last) => ({ first, last })));
