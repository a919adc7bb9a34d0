/*
 * Maps the hashes of a protocol's method names to the methods that the derived class implements
 * for it, and runs them. The constructor finds the receiver interface by reflection and fills the
 * table once; later lookups only read it. ExecuteVoid and ExecuteWithResult are iterators, so
 * lookup and call happen when the returned enumerator is advanced, and their exceptions surface
 * there too.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Presentation;

namespace QuarnMobile.Network.Application;

/// <summary>Serves the procedures of a protocol, whose serving side the derived class implements.</summary>
public abstract class BaseEndpoint<TProtocol> : IEndpoint
{
    private readonly Dictionary<uint, ServedMethod> _methods;

    protected BaseEndpoint()
    {
        var protocol = typeof(TProtocol);
        if (!protocol.IsInterface)
            throw new Exception("TProtocol must be an interface") { Data = { ["TProtocol"] = protocol.FullName } };
        // The receiver is the second type argument of the generic interface that the protocol
        // extends: with arguments A and B, it is B.
        var receiver = protocol.GetInterfaces().FirstOrDefault(type => type.IsGenericType)?.GetGenericArguments()[1]
            ?? throw new Exception("TProtocol must be generic type");
        if (!receiver.IsInstanceOfType(this))
        {
            throw new Exception($"{GetType().Name}<TProtocol> must implement TProtocol receiver")
            {
                Data = { ["Type"] = GetType().FullName, ["TProtocol"] = protocol.FullName }
            };
        }
        // The hash is made from the protocol and the method's name, not its parameters, so two
        // overloads would give the same key and ToDictionary would throw.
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
        // The slot goes first: arguments 5 and 7 arrive as slot, 5, 7. Its value is read only
        // after the yielded process.
        yield return method.Invoke(this, [slot, .. args]);
        result.Set(slot.Get());
    }
}
