export { serviceProtocol } from './legal/serviceProtocol';
export { userProtocol } from './legal/userProtocol';
