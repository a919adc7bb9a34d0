/*
 * Reports that a call's result didn't come in time, with the method's name, found by the hash, in
 * Data.
 */
using QuarnMobile.Network.Presentation;

namespace QuarnMobile.Network.Application;

public sealed class RpcResultTimeoutException : Exception
{
    public RpcResultTimeoutException(uint methodNameHash) : base("Result waiting time out") =>
        Data["MethodName"] = NetworkHelpers.SafeGetMethodNameByHash(methodNameHash);
}
