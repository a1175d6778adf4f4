import { CareerCategoryList } from '#/careers/browse/CareerCategoryList'
import { valdrenSlogan } from '#/careers/routes'
import { Text } from '#/components/base/Text'

/** The service's careers by category, on a page of their own. */
export const ValdrenCareersPage = () => (
  <CareerCategoryList
    heading={
      <Text weight="heading" tone="contrast" scale="xl">
        {valdrenSlogan}
      </Text>
    }
  />
)

ValdrenCareersPage.navigationOptions = { title: 'Valdren Careers' }
