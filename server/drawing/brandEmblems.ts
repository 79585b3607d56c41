/** Emblems of the fictional car brands, as SVG content on a canvas of 100 × 100 units. */
export const brandEmblems: Readonly<Record<string, string>> = {
  // An elephant with a jewel on its forehead.
  SIAMA: `<g fill="#7C8BE0"><path d="M37 20C24 4 2 8 2 32c0 21 13 35 33 36z"/><path d="M63 20C76 4 98 8 98 32c0 21-13 35-33 36z"/></g>
    <path d="M50 8c-16 0-25 11-25 26 0 12 5 20 9 27 4 6 6 11 6 18v8a10 10 0 0 0 20 0v-8c0-7 2-12 6-18 4-7 9-15 9-27C75 19 66 8 50 8z" fill="#34409C"/>
    <path d="M50 14 58 25 50 38 42 25z" fill="#FFC545"/>
    <g fill="#FFFFFF"><circle cx="37" cy="43" r="3.6"/><circle cx="63" cy="43" r="3.6"/><path d="M36 64c-5 8-13 11-20 9 3 9 17 12 24 2zM64 64c5 8 13 11 20 9-3 9-17 12-24 2z" fill="#E9ECFB" stroke="#34409C" stroke-width="2"/></g>`,
  // The three towers of an old city.
  NAKARA: `<g fill="#B06BD0"><path d="M20 30l5 22 8 12v22H7V64l8-12z"/><path d="M80 30l5 22 8 12v22H67V64l8-12z"/></g>
    <path d="M50 1 56 27H44zM42 31h16l3 9H39zM37 44h26c7 8 9 17 9 28v12H28V72c0-11 2-20 9-28z" fill="#6E2C91"/>
    <path d="M42 84V71a8 8 0 0 1 16 0v13z" fill="#FFC545"/><path d="M3 84h94v11H3z" fill="#6E2C91"/>`,
  // A fox.
  KOBURI: `<path d="M8 4 36 24h28L92 4l-3 48-39 43-39-43z" fill="#EE6A24"/>
    <path d="M15 16l14 11-12 12zM85 16 71 27l12 12z" fill="#8E3410"/>
    <path d="M11 52c15-1 27 5 32 18l7 25zM89 52c-15-1-27 5-32 18l-7 25z" fill="#FFE9D6"/>
    <g fill="#3A1A0C"><circle cx="34" cy="48" r="4.5"/><circle cx="66" cy="48" r="4.5"/><path d="M41 81q9-4 18 0L50 95z"/></g>`,
  // A swan.
  HANSA: `<path d="M30 70C48 42 74 46 98 26 98 66 80 93 50 93 36 93 26 84 30 70z" fill="#1D4E89"/>
    <path d="M46 71C60 58 76 58 92 46M52 82C64 73 74 71 86 62" fill="none" stroke="#FFFFFF" stroke-width="4" stroke-linecap="round"/>
    <path d="M36 78C14 64 20 48 33 39 47 29 46 12 33 12c-7 0-10 4-11 9" fill="none" stroke="#1D4E89" stroke-width="11" stroke-linecap="round"/>
    <path d="M16 18 27 24 8 34z" fill="#F5A623"/>`,
  // A pine tree in an open ring.
  TAMAKI: `<path d="M66 9A44 44 0 1 0 91 34" fill="none" stroke="#C9342C" stroke-width="8" stroke-linecap="round"/>
    <path d="M50 82C42 70 60 62 51 42M50 66C60 64 66 60 68 56" fill="none" stroke="#6B4226" stroke-width="6" stroke-linecap="round"/>
    <g fill="#1F7A55"><path d="M31 40a19 12 0 0 1 38 0z"/><path d="M18 58a15 11 0 0 1 30 0z"/><path d="M54 61a15 11 0 0 1 30 0z"/></g>`,
  // A road that leads to the sun on the horizon.
  MERIDIA: `<path d="M50 5v11M18 18l7 8M82 18l-7 8M5 45h10M85 45h10" stroke="#F5A623" stroke-width="7" stroke-linecap="round"/>
    <path d="M23 55a27 27 0 0 1 54 0z" fill="#F5A623"/><path d="M4 55h92c-2 23-20 41-46 41S6 78 4 55z" fill="#0E7C7B"/>
    <path d="M46 55h8l11 29q-15 5-30 0z" fill="#FFFFFF"/><path d="M50 60v7M50 73v8" stroke="#0E7C7B" stroke-width="4"/>`,
  // A yacht.
  CASPIO: `<path d="M54 2C78 22 90 46 90 66H54z" fill="#16294D"/><path d="M46 18C42 38 30 56 12 66h34z" fill="#C99A2E"/>
    <path d="M6 73h88c-4 14-14 22-28 22H34C20 95 10 87 6 73z" fill="#16294D"/><path d="M20 82h60" stroke="#C99A2E" stroke-width="4"/>`,
  // A V with a lightning bolt.
  VOLTEN: `<path d="M2 10h25l17 58 6 12 6-12 17-58h25L64 94H36z" fill="#0A84D6"/><path d="M27 10 50 80 36 94 2 10z" fill="#0663A8"/>
    <path d="M56 2 36 36h12l-5 26 22-36H52z" fill="#FFC21A"/>`,
  // A heart with a flame.
  FAIJAI: `<path d="M50 95C17 71 3 52 3 33 3 17 15 6 29 6c10 0 17 5 21 13C54 11 61 6 71 6c14 0 26 11 26 27 0 19-14 38-47 62z" fill="#E5315C"/>
    <path d="M52 22c14 12 19 23 19 33a21 21 0 0 1-42 0c0-9 5-14 10-21 2 5 4 7 7 8 5-6 7-12 6-20z" fill="#FFD24A"/>
    <path d="M51 50c6 6 8 10 8 14a9 9 0 0 1-18 0c0-5 5-8 10-14z" fill="#FFFFFF"/>`,
};
