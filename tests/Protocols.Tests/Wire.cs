/*
 * Loads the Protocols assembly and picks out its protocol interfaces and the types that travel
 * through them. GetSides splits a protocol into sending and receiving methods, and GetArguments
 * and GetResult reduce a method of either side to what is really passed, so that the two can be
 * compared. The lists are static and are built once, for all tests that use them.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Protocol.Request;
using QuarnMobile.Network.Utilities;

namespace Protocols.Tests;

/// <summary>Finds the protocols and reads their procedures.</summary>
internal static class Wire
{
    private static readonly Type[] _kinds = [typeof(IRpcProtocol), typeof(IRpcConnectionProtocol), typeof(IRpcRequestProtocol)];

    /// <summary>
    /// Static initializers run from top to bottom: _kinds and this must stay above protocols, and
    /// protocols above values, or the later ones would read null.
    /// </summary>
    private static readonly Type[] _types = Assembly.Load("Protocols").GetTypes();

    public static Type[] protocols { get; } = [.. _types.Where(type => type.IsInterface && _kinds.Any(kind => kind.IsAssignableFrom(type)))];

    /// <summary>What the procedures take and give, and every record that the protocols declare.</summary>
    public static Type[] values { get; } = [.. protocols.SelectMany(protocol => GetSides(protocol).senders)
        .SelectMany(method => GetArguments(method).Append(GetResult(method)))
        .OfType<Type>()
        .Union(_types.Where(IsRecord))];

    /// <summary>
    /// The first generic interface of a protocol names its two sides as type arguments, the
    /// sender's first. Both must be nested in the protocol itself, which catches one copied from
    /// another protocol with its old sides.
    /// </summary>
    public static (MethodInfo[] senders, MethodInfo[] receivers) GetSides(Type protocol)
    {
        var sides = protocol.GetInterfaces().First(type => type.IsGenericType).GetGenericArguments();
        Assert.All(sides, side => Assert.Equal(protocol, side.DeclaringType));
        return (sides[0].GetMethods(), sides[1].GetMethods());
    }

    /// <summary>
    /// Batches, connections and result slots belong to the way a call is made, and only one side
    /// may have them; with them the sides would never look equal.
    /// </summary>
    public static IEnumerable<Type> GetArguments(MethodInfo method) => method.GetParameters()
        .Select(parameter => parameter.ParameterType)
        .Where(type => type != typeof(RpcBatch) && type != typeof(IRpcConnection) && !IsSlot(type));

    /// <summary>The type of the value that the procedure gives back, on either side.</summary>
    public static Type? GetResult(MethodInfo method)
    {
        if (method.ReturnType.IsGenericType && method.ReturnType.GetGenericTypeDefinition() == typeof(IAsyncOperation<>))
            return method.ReturnType.GetGenericArguments()[0];
        // A coroutine can't return a value, so its result is the type argument of its RpcResult
        // slot. Without a slot it gives nothing back.
        if (method.ReturnType == typeof(IEnumerator))
            return method.GetParameters().FirstOrDefault(parameter => IsSlot(parameter.ParameterType))?.ParameterType.GetGenericArguments()[0];
        // Void and an operation without a type argument mean no result; any other return type is
        // the result itself.
        return method.ReturnType == typeof(void) || method.ReturnType.IsAssignableTo(typeof(IAsyncOperation)) ? null : method.ReturnType;
    }

    /// <summary>Each kind of a record travels where its base is declared.</summary>
    private static bool IsRecord(Type type) =>
        type is { IsClass: true, IsAbstract: false } && !type.IsAssignableTo(typeof(IDisconnectCodes)) && !type.IsDefined(typeof(CompilerGeneratedAttribute));

    private static bool IsSlot(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(RpcResult<>);
}
