using System.Collections;
using System.Reflection;
using QuarnMobile.AsyncOperation;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Network.Presentation;
using QuarnMobile.Processes;

namespace QuarnMobile.Network.Application;

public interface IEndpoint
{
    IEnumerable<uint> methodHashes { get; }
    string GetMethodName(uint hash);
}

/// <summary>Serves the procedures of a protocol, whose serving side the derived class implements.</summary>
public abstract class BaseEndpoint<TProtocol> : IEndpoint
{
    private readonly Dictionary<uint, ServedMethod> _methods;

    protected BaseEndpoint()
    {
        var protocol = typeof(TProtocol);
        if (!protocol.IsInterface)
            throw new Exception("TProtocol must be an interface") { Data = { ["TProtocol"] = protocol.FullName } };
        var receiver = protocol.GetInterfaces().FirstOrDefault(type => type.IsGenericType)?.GetGenericArguments()[1]
            ?? throw new Exception("TProtocol must be generic type");
        if (!receiver.IsInstanceOfType(this))
        {
            throw new Exception($"{GetType().Name}<TProtocol> must implement TProtocol receiver")
            {
                Data = { ["Type"] = GetType().FullName, ["TProtocol"] = protocol.FullName }
            };
        }
        _methods = receiver.GetMethods().ToDictionary(
            method => NetworkHelpers.GetMethodHash<TProtocol>(method.Name),
            method => new ServedMethod(method));
    }

    public IEnumerable<uint> methodHashes => _methods.Keys;

    public string GetMethodName(uint hash) => NetworkHelpers.GetMethodName<TProtocol>(_methods[hash].name);

    private protected ServedMethod GetMethod(uint hash) => _methods.GetValueOrDefault(hash) ?? throw new MethodNotFoundException(hash);

    private protected IEnumerator ExecuteVoid(uint hash, object?[] args)
    {
        var method = GetMethod(hash);
        if (method.isProcess)
            yield return method.Invoke(this, args);
        else if (method.isVoid)
            method.Invoke(this, args);
        else
            throw new Exception("Return type of rpc must be either void or IEnumerator");
    }

    private protected IEnumerator ExecuteWithResult(uint hash, object?[] args, AsyncResult<object?> result)
    {
        var method = GetMethod(hash);
        if (!method.isProcess)
        {
            result.Set(method.Invoke(this, args));
            yield break;
        }
        if (!method.hasResultSlot)
            throw new Exception("First parameter of async RpcWithResult must be of type Result<>");
        var slot = method.CreateResultSlot();
        yield return method.Invoke(this, [slot, .. args]);
        result.Set(slot.Get());
    }
}

/// <summary>A procedure as its receiver declares it: done at once, or run over several frames.</summary>
internal sealed class ServedMethod(MethodInfo method)
{
    private readonly MethodInvoker _invoker = MethodInvoker.Create(method);
    private readonly Type? _resultSlotType = method.GetParameters() is [{ ParameterType: { IsGenericType: true } type }, ..]
        && type.GetGenericTypeDefinition() == typeof(RpcResult<>) ? type : null;

    public string name => method.Name;
    public bool isVoid => method.ReturnType == typeof(void);
    public bool isProcess => method.ReturnType == typeof(IEnumerator);
    public bool hasResultSlot => _resultSlotType != null;

    public object? Invoke(object target, object?[] args) => _invoker.Invoke(target, args.AsSpan());

    public IRpcResultObjectGetter CreateResultSlot() => (IRpcResultObjectGetter)Activator.CreateInstance(_resultSlotType!)!;
}

public interface IRpcHandler : IEndpoint
{
    IAsyncOperation<object?> ExecuteMethodWithResult(uint methodNameHash, object?[] args);
    IAsyncOperation ExecuteVoidMethod(uint methodNameHash, object?[] args);
    void ExecuteSyncVoidMethod(uint methodNameHash, object?[] args);
}

/// <summary>Serves calls on the given processor: <c>class Handler : BaseRpcHandler&lt;IClient&gt;, IClient.IReceiver</c>.</summary>
public abstract class BaseRpcHandler<TProtocol>(IProcessor processor) : BaseEndpoint<TProtocol>, IRpcHandler
{
    public IAsyncOperation<object?> ExecuteMethodWithResult(uint methodNameHash, object?[] args) =>
        processor.StartAsyncOperation<object?>(result => ExecuteWithResult(methodNameHash, args, result));

    public IAsyncOperation ExecuteVoidMethod(uint methodNameHash, object?[] args) =>
        processor.StartAsyncOperation(() => ExecuteVoid(methodNameHash, args));

    public void ExecuteSyncVoidMethod(uint methodNameHash, object?[] args)
    {
        var method = GetMethod(methodNameHash);
        if (!method.isVoid)
            throw new Exception("Return type of unreliable rpc must be void");
        method.Invoke(this, args);
    }
}

public interface IHandlers
{
    void Add(IRpcHandler rpcHandler, bool forbidden);
    void Remove(IRpcHandler rpcHandler);
    void Clear();
}

internal sealed class RpcHandlers : IHandlers
{
    private readonly Dictionary<uint, IRpcHandler> _rpcHandlersMap = [];
    private readonly Dictionary<uint, IRpcHandler> _forbiddenRpcHandlersMap = [];

    public void Add(IRpcHandler rpcHandler, bool forbidden)
    {
        var map = forbidden ? _forbiddenRpcHandlersMap : _rpcHandlersMap;
        foreach (var hash in rpcHandler.methodHashes)
            map.Add(hash, rpcHandler);
    }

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
        if (_forbiddenRpcHandlersMap.ContainsKey(methodNameHash))
            throw new MethodForbiddenException(methodNameHash);
        return _rpcHandlersMap.GetValueOrDefault(methodNameHash) ?? throw new MethodNotFoundException(methodNameHash);
    }
}
