/*
 * Makes the typed senders of protocols and carries their calls to a client. GetSender returns a
 * ProtocolProxy whose methods run cached delegates; each delegate either calls IRawRpcSender at
 * once or adds to an RpcBatch, whose sealed array has the form that RawRpcSender.SendBatch takes.
 * RawRpcSender packs a message, registers in CallHandlers what to wait for, and only then sends.
 * BatchOperation joins the operations of a batch's calls into one.
 */
using System.Collections.Concurrent;
using System.Diagnostics.CodeAnalysis;
using System.Reflection;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application.Calls;
using QuarnMobile.Network.Monitoring;
using QuarnMobile.Network.Presentation;
using QuarnMobile.Network.Transport;

namespace QuarnMobile.Network.Application;

using Send = Func<IRawRpcSender, object?[], object?>;

/// <summary>Sends calls by their methods' hashes, and the answers to incoming ones.</summary>
public interface IRawRpcSender
{
    IAsyncOperation Rpc(uint methodNameHash, object?[] args);
    IAsyncOperation<T> Rpc<T>(uint methodNameHash, object?[] args);
    /// <summary>
    /// Returns nothing because the message has no call id, so no answer could be matched to it.
    /// </summary>
    void UnreliableRpc(uint methodNameHash, object?[] args);

    /// <summary>The operation finishes when the other side says that the result has arrived.</summary>
    IAsyncOperation SuccessResult(int callId, object? result);

    /// <inheritdoc cref="SuccessResult"/>
    IAsyncOperation ErrorResult(int callId, BaseProtocolException exception);
}

internal sealed class RawRpcSender(CallHandlers callHandlers, RpcPacker rpcPacker, IClient client, IMonitor? monitor) : IRawRpcSender
{
    /// <summary>
    /// Raised after the message has gone to the client, so a call that fails to pack is not
    /// announced. A batch of three raises it three times.
    /// </summary>
    public event Action<IAsyncOperation, uint>? onRpcProcessingStarted;

    public IAsyncOperation Rpc(uint methodNameHash, object?[] args)
    {
        var handler = new CallHandler(methodNameHash, args);
        Send(handler, handler.operation, withResult: false);
        return handler.operation;
    }

    /// <summary>
    /// T types the handler and the operation on this side; the call itself only says that a value
    /// is wanted.
    /// </summary>
    public IAsyncOperation<T> Rpc<T>(uint methodNameHash, object?[] args)
    {
        var handler = new CallHandler<T>(methodNameHash, args);
        Send(handler, handler.operation, withResult: true);
        return handler.operation;
    }

    /// <summary>
    /// The null stands where a call id would be: nothing is registered and no operation exists.
    /// </summary>
    public void UnreliableRpc(uint methodNameHash, object?[] args) =>
        client.SendUnreliably(rpcPacker.PackMethod(new ProcedureCall(null, methodNameHash, false, args)));

    public IAsyncOperation SendBatch((uint methodNameHash, object?[] args)[] rpcs)
    {
        // A single call goes without markers and returns its own operation, so its exception isn't
        // wrapped by BatchOperation. An empty array sends both markers with nothing between and
        // gives an operation that is finished at once.
        if (rpcs is [var only])
            return Rpc(only.methodNameHash, only.args);
        client.Send(RpcPacker.Pack(MessageType.BeginBatch));
        // The array is filled at once, so for two calls the order sent is BeginBatch, call, call,
        // EndBatch. Leaving the Select unevaluated would send the calls outside the markers.
        var batch = new BatchOperation([.. rpcs.Select(rpc => Rpc(rpc.methodNameHash, rpc.args))]);
        client.Send(RpcPacker.Pack(MessageType.EndBatch));
        return batch;
    }

    public IAsyncOperation SuccessResult(int callId, object? result)
    {
        var operation = SendResult(callId, new InternalRpcResult { result = result });
        // Counted after SendResult, so a result that can't be packed adds nothing.
        monitor?.Add(MonitorValueType.ResultsCount, 1);
        return operation;
    }

    public IAsyncOperation ErrorResult(int callId, BaseProtocolException exception)
    {
        var operation = SendResult(callId, new InternalRpcResult { exception = exception });
        monitor?.Add(MonitorValueType.RemoteErrorsCount, 1);
        return operation;
    }

    /// <summary>
    /// An ack is not registered and is itself not waited for, otherwise acks would call for acks
    /// without end.
    /// </summary>
    public void ResultAck(int callId) => client.Send(rpcPacker.PackResultAck(callId));

    // Both pack before they note what to wait for: a value that can't be written leaves nothing behind.
    private void Send(BaseCallHandler handler, IAsyncOperation operation, bool withResult)
    {
        // The id is needed before packing because it travels in the message; if packing throws,
        // the id is simply left unused.
        var callId = callHandlers.CreateCallId();
        var message = rpcPacker.PackMethod(new ProcedureCall(callId, handler.methodHash, withResult, handler.args));
        // Must come before Send: the answer is matched by this id, and it could arrive as soon as
        // the message is out.
        callHandlers.Add(callId, handler);
        client.Send(message);
        onRpcProcessingStarted?.Invoke(operation, handler.methodHash);
    }

    private IAsyncOperation SendResult(int callId, InternalRpcResult result)
    {
        var message = rpcPacker.PackResult(callId, result);
        // Registered before sending for the same reason, here so that the ack finds its operation.
        var operation = callHandlers.AddResult(callId);
        client.Send(message);
        return operation;
    }
}

/// <summary>Makes the senders of all protocols out of their declarations.</summary>
internal static class RpcSenderFactory
{
    /// <summary>
    /// Shared by all senders, which works because a delegate holds only the hash and gets the raw
    /// sender on each call. Under a race CreateSend may run twice for a method, but one delegate is
    /// kept.
    /// </summary>
    private static readonly ConcurrentDictionary<MethodInfo, Send> _methods = new();

    public static T GetSender<T>(IRawRpcSender rawRpcSender) where T : class
    {
        if (!typeof(T).IsInterface)
            throw new Exception("Protocol must be an interface");
        // The protocol is the type that the sender is nested in. A top-level interface has a null
        // DeclaringType, which also ends here.
        if (!typeof(T).IsAssignableTo(typeof(IRpcSender)) || !typeof(IRpcProtocol).IsAssignableFrom(typeof(T).DeclaringType))
            throw new Exception("No sender found") { Data = { ["Type"] = typeof(T).FullName } };
        return ProtocolProxy.Create<T>((method, args) => _methods.GetOrAdd(method, CreateSend)(rawRpcSender, args));
    }

    private static Send CreateSend(MethodInfo method)
    {
        var protocol = method.DeclaringType!.DeclaringType!;
        // Made from the protocol and the method's name alone, so overloads would share a hash.
        var hash = NetworkHelpers.GetMethodHash(protocol, method.Name);
        if (method.ReturnType.IsGenericType)
        {
            // For IAsyncOperation<Ticket> this binds CreateTypedSend<Ticket>, calls it once with
            // the hash and caches what it returns.
            return typeof(RpcSenderFactory).GetMethod(nameof(CreateTypedSend), BindingFlags.NonPublic | BindingFlags.Static)!
                .MakeGenericMethod(method.ReturnType.GetGenericArguments())
                .CreateDelegate<Func<uint, Send>>()(hash);
        }
        if (method.ReturnType == typeof(IAsyncOperation))
            return (sender, args) => sender.Rpc(hash, args);
        // Reached only by methods that return no operation. The attribute must be checked before
        // the batch case, since an unreliable procedure has no leading RpcBatch to cast.
        if (protocol.IsDefined(typeof(UnreliableAttribute)))
            return (sender, args) => { sender.UnreliableRpc(hash, args); return null; };
        // The batch is taken off and the rest recorded: arguments (batch, 5) add [5]. Nothing is
        // sent until the batch is.
        return (_, args) => { ((RpcBatch)args[0]!).AddRpc(hash, args[1..]); return null; };
    }

    private static Send CreateTypedSend<T>(uint hash) => (sender, args) => sender.Rpc<T>(hash, args);
}

/// <summary>Stands for the calling side of any protocol.</summary>
public class ProtocolProxy : DispatchProxy
{
    /// <summary>
    /// Set by Create right after construction, because DispatchProxy makes the instance itself
    /// through a constructor without parameters.
    /// </summary>
    private Func<MethodInfo, object?[], object?> _call = null!;

    public static T Create<T>(Func<MethodInfo, object?[], object?> call) where T : class
    {
        // The result implements T and derives from ProtocolProxy; the compiler can't relate the
        // two, hence the cast through object.
        var proxy = Create<T, ProtocolProxy>();
        ((ProtocolProxy)(object)proxy)._call = call;
        return proxy;
    }

    /// <summary>
    /// Missing arguments become an empty array, so the delegate needn't check for null.
    /// </summary>
    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) => _call(targetMethod!, args ?? []);
}

/// <summary>Pushes that are sent together and start together on the other side.</summary>
public sealed class RpcBatch
{
    private readonly List<(uint methodNameHash, object?[] args)> _rpcs = [];
    /// <summary>
    /// Once true it stays true: a call added after Seal would be missing from the array already
    /// handed over.
    /// </summary>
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
        return [.. _rpcs];
    }
}

/// <summary>Finishes with the last of its calls and fails when one of them has failed.</summary>
internal sealed class BatchOperation(IAsyncOperation[] calls) : IAsyncOperation
{
    /// <summary>
    /// Kept so that repeated reads return the same exception object.
    /// </summary>
    private Exception? _exception;

    /// <summary>
    /// True for an empty batch, as All is on an empty array.
    /// </summary>
    public bool isFinished => calls.All(call => call.isFinished);
    /// <summary>
    /// A failure shows only when all calls have ended: with one failed and one still running, both
    /// isFinished and isFailed are false.
    /// </summary>
    public bool isFailed => isFinished && calls.Any(call => call.isFailed);
    /// <summary>
    /// With several failures, the first in sending order becomes the inner exception, not the first
    /// to happen.
    /// </summary>
    public Exception? exception =>
        isFailed ? _exception ??= new Exception("Batch execution failed", calls.First(call => call.isFailed).exception) : null;
}
