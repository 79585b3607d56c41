/*
 * Builds the SVG markup of two figures as plain strings, layered from back to front because later
 * paths cover earlier ones. Both end with the same facial features, which lie on top of skin and
 * hair. The clothes refer to gradients by id, and `documentOf` defines these, so a figure needs
 * such a document around it to get its colours.
 */
import {INK, tone} from './paint';

const SKIN = '#ffd9c2';
const line = `stroke="${INK}" stroke-width="6" stroke-linejoin="round" stroke-linecap="round"`;
/**
 * Mirrored about x = 128, with eyes at 111 and 145, as both heads are. Shifting one head alone
 * would put its features off centre.
 */
const face = `<path d="M111 112v5M145 112v5" ${line} fill="none"/><path d="M116 134q12 10 24 0" ${line} fill="none"/><circle cx="102" cy="128" r="7" fill="#ffb3a6"/><circle cx="154" cy="128" r="7" fill="#ffb3a6"/>`;

/** Head and shoulders of a man, 256 units square. */
export const man = `<path d="M36 256C36 206 70 184 108 180H148C186 184 220 206 220 256Z" fill="${tone('blue')}" ${line}/><path d="M106 164V186L128 206 150 186V164" fill="${SKIN}" ${line}/><path d="M106 182 128 208 150 182" fill="none" stroke="#fff" stroke-width="10"/><path d="M84 104C84 76 100 62 128 62S172 76 172 104V124C172 150 152 168 128 168S84 150 84 124Z" fill="${SKIN}" ${line}/><path d="M80 110C74 62 98 40 132 40 166 40 184 64 176 110 170 96 166 90 158 84 136 92 108 90 96 82 90 90 84 98 80 110Z" fill="${INK}"/>${face}`;

/** Head and shoulders of a woman, 256 units square. */
export const woman = `<path d="M72 190C56 120 60 38 128 38S200 120 184 190Z" fill="#5b3a3f" ${line}/><path d="M40 256C40 210 72 188 110 184H146C184 188 216 210 216 256Z" fill="${tone('red')}" ${line}/><path d="M108 162V186Q128 208 148 186V162" fill="${SKIN}" ${line}/><path d="M86 106C86 78 102 64 128 64S170 78 170 106V124C170 150 150 168 128 168S86 150 86 124Z" fill="${SKIN}" ${line}/><path d="M84 112C82 84 96 58 128 58S174 84 172 112C160 104 150 94 144 80 130 98 104 106 84 112Z" fill="#5b3a3f"/>${face}`;
