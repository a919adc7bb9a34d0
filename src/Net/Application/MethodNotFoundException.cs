/*
 * Reports a call whose hash has no registered handler, with the hash in Data.
 */
namespace QuarnMobile.Network.Application;

public sealed class MethodNotFoundException : Exception
{
    public MethodNotFoundException(uint methodNameHash) : base("Method not found exception") => Data["MethodNameHash"] = methodNameHash;
}
