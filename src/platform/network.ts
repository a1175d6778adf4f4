import NetInfo, { type NetInfoState } from '@react-native-community/netinfo'

export type NetworkType = 'wifi' | 'cellular' | 'none' | 'vpn' | 'other'

export interface NetworkState {
  type: NetworkType
}

export interface Network {
  read(): Promise<NetworkState>
  /** Tells the present state soon after the call, then every change. */
  watch(listener: (state: NetworkState) => void): () => void
}

const plain = ({ type }: NetInfoState): NetworkState =>
  type === 'wifi' || type === 'cellular' || type === 'none' || type === 'vpn'
    ? { type }
    : { type: 'other' }

// Else iPhones would ask a stranger's server every minute whether it can be reached, which nobody reads.
NetInfo.configure({ reachabilityShouldRun: () => false })

export const network: Network = {
  read: async () => plain(await NetInfo.fetch()),
  watch: (listener) => NetInfo.addEventListener((state) => listener(plain(state))),
}
