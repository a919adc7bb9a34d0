/*
 * Finds the handler of an incoming call by its hash, using two tables: one of handlers that serve
 * and one of hashes that are refused. The refusing table wins when a hash is in both.
 */
namespace QuarnMobile.Network.Application;

internal sealed class RpcHandlers : IHandlers
{
    private readonly Dictionary<uint, IRpcHandler> _rpcHandlersMap = [];
    private readonly Dictionary<uint, IRpcHandler> _forbiddenRpcHandlersMap = [];

    public void Add(IRpcHandler rpcHandler, bool forbidden)
    {
        var map = forbidden ? _forbiddenRpcHandlersMap : _rpcHandlersMap;
        // Throws on a hash that this table already has; the same hash may stand once in each
        // table.
        foreach (var hash in rpcHandler.methodHashes)
            map.Add(hash, rpcHandler);
    }

    /// <summary>
    /// Clears the hashes from both tables, whichever flag they were added with; absent ones are
    /// ignored.
    /// </summary>
    public void Remove(IRpcHandler rpcHandler)
    {
        foreach (var hash in rpcHandler.methodHashes)
        {
            _rpcHandlersMap.Remove(hash);
            _forbiddenRpcHandlersMap.Remove(hash);
        }
    }

    public void Clear()
    {
        _rpcHandlersMap.Clear();
        _forbiddenRpcHandlersMap.Clear();
    }

    public bool Has(uint methodNameHash) => _rpcHandlersMap.ContainsKey(methodNameHash) && !_forbiddenRpcHandlersMap.ContainsKey(methodNameHash);

    public IRpcHandler Get(uint methodNameHash)
    {
        // Checked first, since a forbidden hash may have a serving handler as well.
        if (_forbiddenRpcHandlersMap.ContainsKey(methodNameHash))
            throw new MethodForbiddenException(methodNameHash);
        return _rpcHandlersMap.GetValueOrDefault(methodNameHash) ?? throw new MethodNotFoundException(methodNameHash);
    }
}
