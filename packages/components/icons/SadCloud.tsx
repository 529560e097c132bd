import { G, Path, Svg } from './vector';

const line = { fill: 'none', strokeLinecap: 'round' } as const;

/** An inline SVG, because an image file could fail to load just like the content that it replaces. */
export const SadCloud = () => (
  <Svg aria-hidden width={120} height={96} viewBox="16 14 128 102">
    <Path d="M24 108a56 6 0 0 0 112 0a56 6 0 0 0-112 0z" fill="#1B2340" fillOpacity={0.1} />
    <Path d="M42 88a22 22 0 0 1 0-44a30 30 0 0 1 56-8a26 26 0 0 1 20 52z" fill="#BDE0FF" />
    <G transform="translate(80 62) scale(1.3)">
      <Path
        d="M-9.6 0a2.6 3.2 0 0 0 5.2 0a2.6 3.2 0 0 0-5.2 0zM4.4 0a2.6 3.2 0 0 0 5.2 0a2.6 3.2 0 0 0-5.2 0z"
        fill="#1B2340"
      />
      <Path {...line} d="M-5 11q5-5 10 0" stroke="#1B2340" strokeWidth={2.4} />
    </G>
    <Path
      {...line}
      d="M24 104H58q10 0 10-8M136 104H106q-10 0-10-8"
      stroke="#0068E0"
      strokeWidth={5}
    />
    <Path {...line} d="M82 84l-7 12h8l-5 12" stroke="#FFB02E" strokeWidth={5} />
  </Svg>
);
