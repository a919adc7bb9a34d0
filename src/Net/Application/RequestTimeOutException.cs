/*
 * Reports a request that got no answer in time, as a protocol exception.
 */
namespace QuarnMobile.Network.Application;

public sealed class RequestTimeOutException() : BaseProtocolException("Request time out");
