/*
 * Reports a call that was cut off, with its method's name, found by the hash, in Data.
 */
using QuarnMobile.Network.Presentation;

namespace QuarnMobile.Network.Application;

public sealed class RpcInterruptedException : Exception
{
    public RpcInterruptedException(uint methodNameHash) : base("RPC interrupted") => Data["MethodName"] = NetworkHelpers.SafeGetMethodNameByHash(methodNameHash);
}
