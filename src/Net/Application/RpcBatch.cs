/*
 * Collects calls in order until Seal hands them over, which works once; from then on AddRpc and
 * Seal both throw, so no call can be added too late to be sent.
 */
using System.Diagnostics.CodeAnalysis;

namespace QuarnMobile.Network.Application;

/// <summary>Pushes that are sent together and start together on the other side.</summary>
public sealed class RpcBatch
{
    private readonly List<(uint methodNameHash, object?[] args)> _rpcs = [];
    private bool _sealed;

    [SuppressMessage("Style", "IDE1006")]
    public int Count => _rpcs.Count;
    public bool isEmpty => _rpcs.Count == 0;

    public void AddRpc(uint methodNameHash, object?[] args)
    {
        if (_sealed)
            throw new Exception("Attempt to add rpc to the sealed batch");
        _rpcs.Add((methodNameHash, args));
    }

    public (uint methodNameHash, object?[] args)[] Seal()
    {
        if (_sealed)
            throw new Exception("Batch is already sealed");
        _sealed = true;
        // The array is new, but the argument arrays in it are the ones that were added.
        return [.. _rpcs];
    }
}
