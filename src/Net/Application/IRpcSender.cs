/*
 * Marks a protocol's calling side; RpcSenderFactory refuses interfaces that don't extend it.
 */
namespace QuarnMobile.Network.Application;

public interface IRpcSender;
