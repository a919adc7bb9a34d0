/*
 * Marks the answering side of a request protocol, which the constraint of IRpcRequestProtocol
 * demands.
 */
namespace QuarnMobile.Network.Application.Protocol.Request;

public interface IRpcRequestExecutor;
