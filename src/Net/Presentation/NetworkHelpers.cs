/*
 * Derives a procedure's number from its protocol and method name, and keeps a static registry that
 * leads from the number back to the name, the secrecy and the argument types. Registration is a
 * side effect of the first GetMethodHash for a pair, so lookups by number know nothing of a
 * procedure before that. An unknown number gives defaults instead of an exception: a placeholder
 * name, secret arguments and no argument types.
 */
using System.Collections.Concurrent;
using System.Reflection;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Serialization;

namespace QuarnMobile.Network.Presentation;

/// <summary>The numbers by which procedures travel, and the way back from a number to a readable name.</summary>
public static class NetworkHelpers
{
    /// <summary>Calls that open a connection or ask a one-shot question; their first argument is the procedure's own hash.</summary>
    public const uint RequestRpcMethodNameHash = 0;
    public const uint ConnectRpcMethodNameHash = 1;

    /// <summary>
    /// Spares the reflection in ComputeHash after the first call for a pair. Concurrent first calls
    /// may compute it more than once, which only registers the same content again.
    /// </summary>
    private static readonly ConcurrentDictionary<(Type protocol, string methodName), uint> _hashes = new();
    /// <summary>
    /// The reserved numbers have no argument types here because theirs depend on the procedure
    /// named by the first argument; RpcPacker.GetArgumentTypes works them out.
    /// </summary>
    private static readonly ConcurrentDictionary<uint, Procedure> _procedures = new()
    {
        [RequestRpcMethodNameHash] = new("Request", true, []),
        [ConnectRpcMethodNameHash] = new("Connect", true, [])
    };

    public static uint GetMethodHash<TProtocol>(string methodName) => GetMethodHash(typeof(TProtocol), methodName);

    public static uint GetMethodHash(Type protocol, string methodName) => _hashes.GetOrAdd((protocol, methodName), ComputeHash);

    public static string GetMethodName<TProtocol>(string methodName) => GetMethodName(typeof(TProtocol), methodName);

    public static string GetMethodName(Type protocol, string methodName) => $"{protocol.FullName}.{methodName}";

    public static string SafeGetMethodNameByHash(uint hash) => _procedures.TryGetValue(hash, out var procedure) ? procedure.name : "<Unknown>";

    public static bool HasMethod(uint hash) => _procedures.ContainsKey(hash);

    /// <summary>Whether the arguments may be shown; those of an unknown procedure may be anything.</summary>
    public static bool HasSecretArguments(uint hash) => !_procedures.TryGetValue(hash, out var procedure) || procedure.isSecret;

    /// <summary>As the calling side declares them; none of an unknown procedure.</summary>
    public static Type[] GetArgumentTypes(uint hash) => _procedures.TryGetValue(hash, out var procedure) ? procedure.argumentTypes : [];

    /// <summary>
    /// When this throws, GetOrAdd stores nothing, so the next call for the same pair checks again.
    /// </summary>
    private static uint ComputeHash((Type protocol, string methodName) key)
    {
        var (protocol, methodName) = key;
        // The public nested types are the sides of the protocol, apart from disconnect codes. A
        // method missing from just one side is refused; a protocol without sides passes, since All
        // holds for an empty sequence.
        var sides = protocol.GetNestedTypes().Where(type => !type.IsAssignableTo(typeof(IDisconnectCodes)));
        if (!sides.All(side => side.GetMethods().Any(method => method.Name == methodName)))
        {
            throw new Exception("No such method in the protocol")
            {
                Data = { ["MethodName"] = methodName, ["Protocol"] = protocol.FullName }
            };
        }

        var name = GetMethodName(protocol, methodName);
        var hash = Crc32.Compute(name);
        // Registers before the number is returned, so a caller that has got it from here can look
        // it up at once.
        _procedures[hash] = new Procedure(name, protocol.IsDefined(typeof(SecretAttribute)), FindArgumentTypes(protocol, methodName));
        return hash;
    }

    /// <summary>
    /// Reads the signature from the first type argument of the protocol's first generic interface.
    /// Without such an interface or method the result is empty.
    /// </summary>
    private static Type[] FindArgumentTypes(Type protocol, string methodName)
    {
        var caller = protocol.GetInterfaces().FirstOrDefault(type => type.IsGenericType)?.GenericTypeArguments[0];
        var parameters = caller?.GetMethod(methodName)?.GetParameters() ?? [];
        // A batch is left out of the types expected in a message: (int, RpcBatch, string) gives
        // int and string.
        return [.. parameters.Select(parameter => parameter.ParameterType).Where(type => type != typeof(RpcBatch))];
    }

    private sealed record Procedure(string name, bool isSecret, Type[] argumentTypes);
}
