/*
 * Common base for the data that tells why a connection ended.
 */
namespace QuarnMobile.Network.Application;

public abstract class BaseDisconnectData;
