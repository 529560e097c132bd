import { html } from 'hono/html';
import type { Student } from '../seed/students';
import { typefaces } from './typefaces';

/** The certificate of a level that the student has passed, as a drawing. */
export const drawCertificate = (student: Student, levelNum: number) => {
  const day = new Date(student.certificates[levelNum]).toLocaleDateString('en-US', {
    dateStyle: 'long',
    timeZone: 'UTC',
  });
  return html`<svg
    xmlns="http://www.w3.org/2000/svg"
    viewBox="0 0 960 740"
    width="960"
    height="740"
    font-family="Gabarito, Figtree, system-ui, sans-serif"
    text-anchor="middle"
    fill="#101735"
  >
    ${typefaces}
    <rect width="960" height="740" fill="#fff" />
    <path d="M0 0h960v130Q480 230 0 130z" fill="#0080ff" />
    <path d="M0 130Q480 230 960 130v14Q480 244 0 144z" fill="#ff6600" />
    <text x="480" y="92" font-size="52" font-weight="700" fill="#fff">Talkvane</text>
    <text x="480" y="290" font-size="30">This certificate goes to</text>
    <text x="480" y="370" font-size="64" font-weight="700" fill="#0055cb">
      ${student.firstName} ${student.lastName}
    </text>
    <path d="M230 400h500" stroke="#cce5ff" stroke-width="4" />
    <text x="480" y="470" font-size="30">
      who has completed level ${levelNum} of our English course
    </text>
    <circle cx="480" cy="600" r="52" fill="#ffc54d" />
    <circle cx="480" cy="600" r="40" fill="#fff" />
    <text x="480" y="616" font-size="46" font-weight="700" fill="#ff6600">${levelNum}</text>
    <text x="480" y="696" font-size="24" fill="#5b6475">${day}</text>
  </svg>`;
};
