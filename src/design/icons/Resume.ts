import { icon } from '#/design/icons/icon'

export const Resume = icon(
  'Resume',
  'M10.029 4.285A2 2 0 0 0 7 6v12a2 2 0 0 0 3.029 1.715l9.997-5.998a2 2 0 0 0 .003-3.432zM3 4v16',
)
