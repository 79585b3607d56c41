/** An emblem on a coloured tile. */
export interface InsurerEmblem {
  /** Colours of the tile's vertical gradient. */
  ground: readonly [from: string, to: string];
  /** SVG content on a canvas of 100 × 100 units. Its default fill colour is white. */
  shape: string;
}

/** Emblems, keyed by the insurer's name. Most of them illustrate this name. */
export const insurerEmblems: Readonly<Record<string, InsurerEmblem>> = {
  // A shield in the shape of a fortress.
  สยามมั่นคงประกันภัย: {
    ground: ['#33589E', '#152F63'],
    shape: `<path d="M12 6h18v12h10V6h20v12h10V6h18v44c0 24-15 37-38 46C27 87 12 74 12 50z"/>
      <path d="M50 34a11 11 0 0 0-6 20l-4 18h20l-4-18a11 11 0 0 0-6-20z" fill="#1F3F7A"/>`,
  },
  // A drop of water in two hands.
  ธารารักษ์ประกันภัย: {
    ground: ['#2BB3D6', '#0A6E96'],
    shape: `<path d="M50 2c14 20 22 31 22 43a22 22 0 0 1-44 0C28 33 36 22 50 2z"/>
      <path d="M38 46a12 12 0 0 0 12 12" fill="none" stroke="#149AC0" stroke-width="5" stroke-linecap="round"/>
      <path d="M4 44c0 30 16 50 42 52V82C28 80 18 66 16 46zM96 44c0 30-16 50-42 52V82c18-2 28-16 30-36z" opacity="0.8"/>`,
  },
  // Cliffs below the moon.
  ภูผาประกันภัย: {
    ground: ['#7E93A8', '#3D5166'],
    shape: `<circle cx="80" cy="20" r="11"/><path d="M58 62 72 42 100 88H75z" opacity="0.55"/><path d="M0 88 40 14 80 88z" opacity="0.75"/>
      <path d="M40 14 57 46 47 54 40 45 31 54 23 46z"/>`,
  },
  // A broad tree in front of the morning sun.
  บูรพาร่มเย็นประกันภัย: {
    ground: ['#8CBF4B', '#47822A'],
    shape: `<circle cx="50" cy="42" r="42" opacity="0.28"/>
      <path d="M22 60a17 17 0 0 1-3-33 18 18 0 0 1 21-15 18 18 0 0 1 28 3 16 16 0 0 1 17 15 15 15 0 0 1-4 30z"/>
      <path d="M44 58h12v30H44z"/><path d="M12 86h76v8H12z"/>
      <path d="M50 74V46M50 62 38 50M50 56l10-10" fill="none" stroke="#68A03A" stroke-width="4" stroke-linecap="round"/>`,
  },
  // A gable whose beams cross above the roof.
  ล้านนาพิทักษ์ประกันภัย: {
    ground: ['#C4573A', '#7E2416'],
    shape: `<path d="M2 74 66 10M98 74 34 10" stroke="#FFFFFF" stroke-width="10"/><path d="M73 3v15H58zM27 3v15h15z"/>
      <path d="M50 42 80 72v24H20V72z"/><path d="M50 58 60 72 50 86 40 72z" fill="#A8432B"/>`,
  },
  // A turtle.
  อันดามันประกันภัย: {
    ground: ['#22BFA8', '#0A7A78'],
    shape: `<circle cx="50" cy="13" r="11"/><path d="M33 32C22 18 6 18 2 40c12-4 20 0 26 12zM67 32c11-14 27-14 31 8-12-4-20 0-26 12z"/>
      <path d="M32 74c-8 2-14 8-14 18 10 0 18-4 22-12zM68 74c8 2 14 8 14 18-10 0-18-4-22-12z"/>
      <path d="M50 24c17 0 26 14 26 31S64 92 50 92 24 72 24 55s9-31 26-31z"/>
      <path d="M50 40 62 48v15l-12 8-12-8V48zM50 40V27M62 48l11-6M62 63l10 7M50 71v18M38 63l-10 7M38 48l-11-6" fill="none" stroke="#149C8E" stroke-width="4"/>`,
  },
  // Ears of rice.
  ธนชาตประกันภัย: {
    ground: ['#B48A4A', '#6B4A1C'],
    shape: ['<g transform="rotate(-27 50 98)" opacity="0.8">', '<g transform="rotate(27 50 98)" opacity="0.8">', '<g>']
      .map(
        (group) =>
          `${group}<path d="M48 30h4v68h-4z"/><path d="M50 0c6 7 6 14 0 21-6-7-6-14 0-21z"/>${[18, 34, 50].map((y) => `<path d="M48 ${y + 18}C37 ${y + 15} 35 ${y + 7} 38 ${y}c8 3 11 9 10 18zM52 ${y + 18}c11-3 13-11 10-18-8 3-11 9-10 18z"/>`).join('')}</g>`,
      )
      .join(''),
  },
  // A bridge over Bangkok's river.
  กรุงไทยพานิชประกันภัย: {
    ground: ['#A8437F', '#5E1A48'],
    shape: `<path d="M46 4h8l12 78H55L50 34 45 82H34z"/>
      <path d="M47 16 6 64M47 30 20 64M53 16 94 64M53 30 80 64" stroke="#FFFFFF" stroke-width="4"/><path d="M0 62h100v9H0z"/>
      <path d="M4 90q12-9 23 0t23 0 23 0 23 0" fill="none" stroke="#FFFFFF" stroke-width="6" stroke-linecap="round" opacity="0.8"/>`,
  },
  // An owl.
  ซมโปะประกันภัย: {
    ground: ['#7F6BD8', '#41308F'],
    shape: `<path d="M12 2C22 14 34 17 50 17S78 14 88 2c4 14 3 26 0 38v22c0 16-14 26-38 26S12 78 12 62V40C9 28 8 16 12 2z"/>
      <path d="M12 54c14 4 20 16 18 32-12-4-18-12-18-24zM88 54c-14 4-20 16-18 32 12-4 18-12 18-24z" fill="#A99BEA"/>
      <g fill="#4B3A9B"><circle cx="32" cy="37" r="15"/><circle cx="68" cy="37" r="15"/></g>
      <circle cx="34" cy="37" r="7"/><circle cx="66" cy="37" r="7"/><path d="M42 47h16l-8 15z" fill="#FFC545"/><path d="M2 90h96v8H2z"/>`,
  },
  // The sun rising from the sea.
  รุ่งอรุณประกันชีวิต: {
    ground: ['#FF9A5A', '#DB3F4E'],
    shape: `<path d="M24 60a26 26 0 0 1 52 0z"/>
      <path d="M50 8v13M15 24l10 9M85 24l-10 9M3 55h11M86 55h11" stroke="#FFFFFF" stroke-width="7" stroke-linecap="round"/>
      <path d="M4 73h92M20 89h60" stroke="#FFFFFF" stroke-width="8" stroke-linecap="round"/>`,
  },
  // A fish above waves.
  สายธารประกันชีวิต: {
    ground: ['#4F93F0', '#1C4DB0'],
    shape: `<path d="M2 36C18 10 52 8 73 30L96 12c-5 16-5 32 0 48L73 42C52 64 18 62 2 36z"/><circle cx="24" cy="32" r="5" fill="#3673D2"/>
      <path d="M42 22q9 14 0 28" fill="none" stroke="#3673D2" stroke-width="5" stroke-linecap="round"/>
      <path d="M4 78q12-10 23 0t23 0 23 0 23 0" fill="none" stroke="#FFFFFF" stroke-width="7" stroke-linecap="round"/>
      <path d="M16 94q11-10 22 0t22 0 22 0" fill="none" stroke="#FFFFFF" stroke-width="6" stroke-linecap="round" opacity="0.6"/>`,
  },
  // A leaf of the bodhi tree.
  ร่มโพธิ์ประกันชีวิต: {
    ground: ['#3DBE84', '#0F7450'],
    shape: `<path d="M50 100C50 88 47 82 40 78 16 70 4 52 6 35 8 17 32 8 50 24 68 8 92 17 94 35c2 17-10 35-34 43-7 4-10 10-10 22z"/>
      <path d="M50 0v78M50 40 28 28M50 40l22-12M50 58 24 49M50 58l26-9" fill="none" stroke="#1F966A" stroke-width="4" stroke-linecap="round"/><path d="M48 0h4v25h-4z"/>`,
  },
  // A hairpin with a flower.
  ปิ่นทองประกันชีวิต: {
    ground: ['#8E2F4E', '#4A1028'],
    shape: `<g fill="#FFD36B"><path d="M44 44 2 86l4 4 44-44zM54 50 10 94l4 4 44-44z"/>${[0, 72, 144, 216, 288].map((turn) => `<path transform="rotate(${turn} 63 37)" d="M63 37C46 26 50 6 63 2c13 4 17 24 0 35z"/>`).join('')}</g>
      <circle cx="63" cy="37" r="9" fill="#8E2F4E"/><circle cx="63" cy="37" r="5"/>`,
  },
  // A house cut like a jewel.
  เรือนแก้วประกันชีวิต: {
    ground: ['#E07AA8', '#A1326E'],
    shape: `<path d="M50 2 2 44h28z" opacity="0.7"/><path d="M50 2 30 44h40z"/><path d="M50 2 98 44H70z" opacity="0.5"/>
      <path d="M14 44h16l20 26-36 26z" opacity="0.5"/><path d="M30 44h40L50 70z" opacity="0.8"/><path d="M70 44h16v52L50 70z" opacity="0.35"/>
      <path d="M14 96 50 70l36 26z" opacity="0.95"/>`,
  },
  // A kite.
  ฟ้าครามประกันชีวิต: {
    ground: ['#4A5FD0', '#1D2470'],
    shape: `<path d="M60 0v36H26z"/><path d="M60 0 94 36H60z" opacity="0.7"/><path d="M26 36h34v42z" opacity="0.75"/><path d="M94 36H60v42z" opacity="0.45"/>
      <path d="M60 78C62 96 46 86 36 90S20 104 6 92" fill="none" stroke="#FFFFFF" stroke-width="6" stroke-linecap="round"/>`,
  },
};
