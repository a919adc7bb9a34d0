/*
 * Reports a host name that couldn't be resolved, keeping the cause as inner exception.
 */
namespace QuarnMobile.Network.Application;

public sealed class ResolveHostException(Exception? innerException) : Exception("Can't resolve host", innerException);
