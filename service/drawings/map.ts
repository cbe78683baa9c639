export type MapStyle = 'road' | 'satellite';
export function drawMap(..._: any[]) { return '<svg xmlns="http://www.w3.org/2000/svg"/>'; }
