/*
 * Reports that the wait for a result's ack was cut off.
 */
namespace QuarnMobile.Network.Application;

public sealed class RpcResultAckInterruptedException() : Exception("RPC result ack interrupted");
