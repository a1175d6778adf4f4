import { PullUp } from '#/design/drawings/PullUp'
import { PushUp } from '#/design/drawings/PushUp'
import { Run } from '#/design/drawings/Run'
import { SitUp } from '#/design/drawings/SitUp'
import { SurfaceSwim } from '#/design/drawings/SurfaceSwim'
import { UnderwaterSwim } from '#/design/drawings/UnderwaterSwim'
import { Amrap } from '#/design/icons/Amrap'
import { Breathing } from '#/design/icons/Breathing'
import { Burpees } from '#/design/icons/Burpees'
import { FlutterKick } from '#/design/icons/FlutterKick'
import type { IconComponent } from '#/design/icons/icon'
import { JumpingJacks } from '#/design/icons/JumpingJacks'
import { Lunges } from '#/design/icons/Lunges'
import { Rest } from '#/design/icons/Rest'
import { Squats } from '#/design/icons/Squats'
import { Stretch } from '#/design/icons/Stretch'

/** By the `iconType` of an exercise. */
export const exerciseIcons = new Map<string, IconComponent>([
  ['pullUp', PullUp],
  ['pushUp', PushUp],
  ['run', Run],
  ['sitUp', SitUp],
  ['squat', Squats],
  ['surfaceSwim', SurfaceSwim],
  ['underwaterSwim', UnderwaterSwim],
  ['amrap', Amrap],
  ['breathing', Breathing],
  ['burpee', Burpees],
  ['flutterKick', FlutterKick],
  ['jumpingJack', JumpingJacks],
  ['lunges', Lunges],
  ['rest', Rest],
  ['stretch', Stretch],
])
