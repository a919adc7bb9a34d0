/*
 * Builds a proxy for a sender interface nested in a protocol. On first use each of its methods
 * gets a delegate, chosen by return type and by the protocol's attribute: a call with a value, a
 * call without one, an unreliable call or an entry in an RpcBatch. The delegates take the raw
 * sender as a parameter, so one static cache serves all connections.
 */
using System.Collections.Concurrent;
using System.Reflection;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Presentation;

namespace QuarnMobile.Network.Application;

using Send = Func<IRawRpcSender, object?[], object?>;

/// <summary>Makes the senders of all protocols out of their declarations.</summary>
internal static class RpcSenderFactory
{
    private static readonly ConcurrentDictionary<MethodInfo, Send> _methods = new();

    public static T GetSender<T>(IRawRpcSender rawRpcSender) where T : class
    {
        if (!typeof(T).IsInterface)
            throw new Exception("Protocol must be an interface");
        // A sender that isn't nested has a null DeclaringType and is refused here too.
        if (!typeof(T).IsAssignableTo(typeof(IRpcSender)) || !typeof(IRpcProtocol).IsAssignableFrom(typeof(T).DeclaringType))
            throw new Exception("No sender found") { Data = { ["Type"] = typeof(T).FullName } };
        return ProtocolProxy.Create<T>((method, args) => _methods.GetOrAdd(method, CreateSend)(rawRpcSender, args));
    }

    private static Send CreateSend(MethodInfo method)
    {
        var protocol = method.DeclaringType!.DeclaringType!;
        var hash = NetworkHelpers.GetMethodHash(protocol, method.Name);
        if (method.ReturnType.IsGenericType)
        {
            // The value's type is known only at run time, so reflection binds it here, and the
            // cached delegate spares later calls that cost.
            return typeof(RpcSenderFactory).GetMethod(nameof(CreateTypedSend), BindingFlags.NonPublic | BindingFlags.Static)!
                .MakeGenericMethod(method.ReturnType.GetGenericArguments())
                .CreateDelegate<Func<uint, Send>>()(hash);
        }
        if (method.ReturnType == typeof(IAsyncOperation))
            return (sender, args) => sender.Rpc(hash, args);
        if (protocol.IsDefined(typeof(UnreliableAttribute)))
            return (sender, args) => { sender.UnreliableRpc(hash, args); return null; };
        return (_, args) => { ((RpcBatch)args[0]!).AddRpc(hash, args[1..]); return null; };
    }

    private static Send CreateTypedSend<T>(uint hash) => (sender, args) => sender.Rpc<T>(hash, args);
}
