import type {OutOfReachProps} from './OutOfReach';

/** Keeps the keyboard out of what lies outside its frame: it would press there unseen. */
export const OutOfReach = ({active, children}: OutOfReachProps) => (
  <div inert={active} style={{display: 'contents'}}>
    {children}
  </div>
);
