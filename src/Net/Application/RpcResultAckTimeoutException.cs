/*
 * Reports that a result's ack didn't come in time.
 */
namespace QuarnMobile.Network.Application;

public sealed class RpcResultAckTimeoutException() : Exception("Result ack waiting time out");
