/** What can be earned, as the content service describes it. */
export interface Achievement {
  id: number
  /** What others know it by: the user's record has the `sort` "achievement_" and this name. */
  name: string
  displayName?: string
  description?: string
  /** The progress that earns it. */
  goal: number
  icon?: { url?: string } | null
  subGoals?: { goal: number; description?: string; iconUrl?: string }[]
  /** What kind of thing counts towards it. */
  category?: string
  /** Which of that kind. */
  details?: { shareContentType?: string; slugs?: string[]; subCategories?: string[] } | null
  audienceRecruiter?: boolean
  audienceAtp?: boolean
  audienceGeneral?: boolean
}

/** How far a user is with an achievement. */
export interface UserAchievement {
  sort: string
  /** The achievement's name. */
  achievementId?: string
  progress: number
  goal?: number
  /** Once it is earned. */
  completionDate?: string | null
}

/** The `sort` of a user's record of the achievement with this name. */
export const sortOf = (name: string) => `achievement_${name}`

declare module '#/core/api/answers' {
  interface ApiAnswers {
    getAchievements: UserAchievement[]
    createAchievements: UserAchievement[]
    getUserAchievement: UserAchievement
    updateAchievement: UserAchievement
  }
}

declare module '#/core/cms/answers' {
  interface CmsAnswers {
    getAchievements: Achievement[]
  }
}
