/*
 * Marks a protocol's serving side, which the constraint of IRpcProtocol demands.
 */
namespace QuarnMobile.Network.Application;

public interface IRpcReceiver;
