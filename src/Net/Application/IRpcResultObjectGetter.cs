/*
 * Hands over a served procedure's value untyped, whatever the type argument of its RpcResult.
 */
namespace QuarnMobile.Network.Application;

public interface IRpcResultObjectGetter
{
    object? Get();
}
