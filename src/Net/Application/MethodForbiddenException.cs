/*
 * Refuses a call whose hash is blocked or may not be called now, with the hash in Data.
 */
namespace QuarnMobile.Network.Application;

public sealed class MethodForbiddenException : Exception
{
    public MethodForbiddenException(uint methodNameHash) : base("Rpc method is forbidden") => Data["MethodNameHash"] = methodNameHash;
}
