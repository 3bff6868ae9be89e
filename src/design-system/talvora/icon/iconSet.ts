/** Every drawing of the token kit, by the name that contents and tables give. */
export * from './generalIcons';
export * from './generosityIcons';
export * from './sportIcons';
export * from './sportsbookIcons';
