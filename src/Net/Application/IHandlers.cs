/*
 * Says which handlers serve a connection's incoming calls and which method hashes it refuses.
 */
namespace QuarnMobile.Network.Application;

public interface IHandlers
{
    void Add(IRpcHandler rpcHandler, bool forbidden);
    void Remove(IRpcHandler rpcHandler);
    void Clear();
}
