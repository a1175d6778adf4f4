import { anyone, get } from '../server/endpoint.ts'
import { accounts } from './accounts.ts'

/** What the public directory of recruiters shows of their accounts. */
export const finderEndpoints = [
  get('/user/users/recruiter/avatar/:email', anyone, ({ path }) => {
    const user = accounts.withEmail(path.email)?.user
    return user?.roles.includes('recruiter') ? { id: user.id, avatar: user.avatar } : {}
  }),
]
