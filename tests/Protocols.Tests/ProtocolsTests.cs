using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Exceptions;
using QuarnMobile.Math.Serialization;
using QuarnMobile.Network;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Application.Protocol.Request;
using QuarnMobile.Network.Presentation;
using QuarnMobile.Network.Utilities;
using QuarnMobile.Serialization.Binary;

namespace Protocols.Tests;

/// <summary>What must hold for every protocol, old and new.</summary>
public class ProtocolsTests
{
    private static readonly Type[] _kinds = [typeof(IRpcProtocol), typeof(IRpcConnectionProtocol), typeof(IRpcRequestProtocol)];

    private static readonly string[] _secretWords = ["token", "receipt", "signature", "password"];

    /// <summary>Records that the views of screens carry too stand in the foundation.</summary>
    private static readonly Type[] _types =
    [
        .. Assembly.Load("Protocols").GetTypes(),
        .. Assembly.Load("Foundation").GetTypes().Where(type => type.Namespace?.StartsWith("Common.GameplayProtocols.") == true),
    ];

    private static readonly Type[] _protocols = [.. _types
        .Where(type => type.IsInterface && _kinds.Any(kind => kind.IsAssignableFrom(type)))];

    private static readonly Serializer _serializer = CreateSerializer();

    [Fact]
    public void BothSidesDeclareTheSameProcedures() => Assert.Empty(_protocols.SelectMany(protocol =>
    {
        var (senders, receivers) = GetSides(protocol);
        return senders.Select(method => method.Name).SequenceEqual(receivers.Select(method => method.Name))
            ? senders.Zip(receivers).Where(pair => !Fit(protocol, pair.First, pair.Second)).Select(pair => $"{protocol.FullName}.{pair.First.Name}")
            : [protocol.FullName!];
    }));

    [Fact]
    public void NoTwoProceduresShareAHash() => Assert.Empty(_protocols
        .SelectMany(protocol => GetSides(protocol).senders.Select(method => (protocol, method.Name)))
        .GroupBy(procedure => NetworkHelpers.GetMethodHash(procedure.protocol, procedure.Name))
        .Where(group => group.Count() > 1 || group.Key <= NetworkHelpers.ConnectRpcMethodNameHash)
        .SelectMany(group => group));

    /// <summary>Else they would stand in the reports of failed calls.</summary>
    [Fact]
    public void ProtocolsWithTokensOrReceiptsAreSecret() => Assert.DoesNotContain(
        _protocols.Where(protocol => typeof(IRpcProtocol).IsAssignableFrom(protocol) && !protocol.IsDefined(typeof(SecretAttribute))),
        protocol => GetSides(protocol).receivers.SelectMany(method => method.GetParameters()).Any(parameter =>
            !parameter.ParameterType.IsPrimitive &&
            _secretWords.Any(word => parameter.Name!.Contains(word, StringComparison.OrdinalIgnoreCase))));

    [Fact]
    public void EveryValueCanBeWrittenAndRead()
    {
        var types = _protocols.SelectMany(protocol => GetSides(protocol).senders)
            .SelectMany(method => GetArguments(method).Append(GetResult(method)))
            .OfType<Type>()
            .Union(_types.Where(IsRecord));
        foreach (var type in types)
        {
            var written = Write(Sample.Create(type));
            var read = _serializer.ReadObject(new BinaryReader(new MemoryStream(written)));
            Assert.True(written.SequenceEqual(Write(read)), type.FullName);
        }
    }

    /// <summary>Each kind of a record travels where its base is declared.</summary>
    private static bool IsRecord(Type type) =>
        type is { IsClass: true, IsAbstract: false } && !type.IsAssignableTo(typeof(IDisconnectCodes)) && !type.IsDefined(typeof(CompilerGeneratedAttribute));

    private static Serializer CreateSerializer()
    {
        var serializer = new Serializer(null, new ExceptionInfoBinarySerializer(), new MultiplierSerializer());
        serializer.LoadTypeHashes();
        return serializer;
    }

    private static byte[] Write(object? value)
    {
        var stream = new MemoryStream();
        _serializer.WriteObject(value, new BinaryWriter(stream));
        return stream.ToArray();
    }

    private static (MethodInfo[] senders, MethodInfo[] receivers) GetSides(Type protocol)
    {
        var sides = protocol.GetInterfaces().First(type => type.IsGenericType).GetGenericArguments();
        Assert.All(sides, side => Assert.Equal(protocol, side.DeclaringType));
        return (sides[0].GetMethods(), sides[1].GetMethods());
    }

    private static bool Fit(Type protocol, MethodInfo sender, MethodInfo receiver)
    {
        var result = GetResult(sender);
        var isUnreliable = protocol.IsDefined(typeof(UnreliableAttribute));
        var isPush = sender.GetParameters() is [{ ParameterType: var first }, ..] && first == typeof(RpcBatch);
        var returnsNothing = sender.ReturnType == typeof(void);
        return GetArguments(sender).SequenceEqual(GetArguments(receiver))
            && returnsNothing == (isUnreliable || isPush)
            && (returnsNothing || sender.ReturnType.IsAssignableTo(typeof(IAsyncOperation)))
            && GetResult(receiver) == result;
    }

    private static IEnumerable<Type> GetArguments(MethodInfo method) => method.GetParameters()
        .Select(parameter => parameter.ParameterType)
        .Where(type => type != typeof(RpcBatch) && type != typeof(IRpcConnection) && !IsSlot(type));

    /// <summary>The type of the value that the procedure gives back, on either side.</summary>
    private static Type? GetResult(MethodInfo method)
    {
        if (method.ReturnType.IsGenericType && method.ReturnType.GetGenericTypeDefinition() == typeof(IAsyncOperation<>))
            return method.ReturnType.GetGenericArguments()[0];
        if (method.ReturnType == typeof(IEnumerator))
            return method.GetParameters().FirstOrDefault(parameter => IsSlot(parameter.ParameterType))?.ParameterType.GetGenericArguments()[0];
        return method.ReturnType == typeof(void) || method.ReturnType.IsAssignableTo(typeof(IAsyncOperation)) ? null : method.ReturnType;
    }

    private static bool IsSlot(Type type) => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(RpcResult<>);
}
