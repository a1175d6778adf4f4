import NetInfo, { type NetInfoState } from '@react-native-community/netinfo'

export type NetworkType = 'wifi' | 'cellular' | 'none' | 'vpn' | 'other'

export interface NetworkState {
  type: NetworkType
}

export interface Network {
  read(): Promise<NetworkState>
  /** Calls back with the current state first, then with every change. */
  watch(listener: (state: NetworkState) => void): () => void
}

const toNetworkState = ({ type }: NetInfoState): NetworkState =>
  type === 'wifi' || type === 'cellular' || type === 'none' || type === 'vpn'
    ? { type }
    : { type: 'other' }

// NetInfo would otherwise ping a third party's server every minute, for a value that the app ignores.
NetInfo.configure({ reachabilityShouldRun: () => false })

export const network: Network = {
  read: async () => toNetworkState(await NetInfo.fetch()),
  watch: (listener) => NetInfo.addEventListener((state) => listener(toNetworkState(state))),
}
