import type { ImageRequireSource } from 'react-native'

// What lies behind the signed-out screens. It stands apart, so that the first screen waits for no
// other picture.

/** The square, silent, looping clip. */
export const backdropClip: ImageRequireSource = require('../../assets/pictures/home_header_video_1x1_360.mp4')

/** What the clip shows, for phones that do not play it. */
export const backdropPicture: ImageRequireSource = require('../../assets/pictures/signedOut.webp')
