/*
 * Checks the protocols that Wire finds by reflection: that their two sides agree, that their
 * procedures can be told apart by hash, that secrets are marked, and that their values survive
 * serialization. The first three tests collect offenders and expect none, so a failure names them.
 * The last one fills each type through Sample and sends it through one shared serializer.
 */
using System.Reflection;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Exceptions;
using QuarnMobile.Math.Serialization;
using QuarnMobile.Network;
using QuarnMobile.Network.Application;
using QuarnMobile.Network.Presentation;
using QuarnMobile.Serialization.Binary;
using static Protocols.Tests.Wire;

namespace Protocols.Tests;

/// <summary>What must hold for every protocol, old and new.</summary>
public class ProtocolsTests
{
    /// <summary>
    /// Looked for anywhere in a parameter's name, in any case, so "accessToken" is caught by
    /// "token". Primitive parameters are let through: an int named "tokenCount" needs no secrecy.
    /// </summary>
    private static readonly string[] _secretWords = ["token", "receipt", "signature", "password"];

    private static readonly Serializer _serializer = CreateSerializer();

    [Fact]
    public void BothSidesDeclareTheSameProcedures() => Assert.Empty(protocols.SelectMany(protocol =>
    {
        // Procedures are paired by position, so names must agree in order too. If they don't,
        // pairs would mean nothing and the protocol is reported as a whole.
        var (senders, receivers) = GetSides(protocol);
        return senders.Select(method => method.Name).SequenceEqual(receivers.Select(method => method.Name))
            ? senders.Zip(receivers).Where(pair => !Fit(protocol, pair.First, pair.Second)).Select(pair => $"{protocol.FullName}.{pair.First.Name}")
            : [protocol.FullName!];
    }));

    /// <summary>
    /// Hashes are compared across all protocols together, not within each one. Those up to and
    /// including ConnectRpcMethodNameHash are kept free, so a procedure that lands there is
    /// reported even when its hash is unique.
    /// </summary>
    [Fact]
    public void NoTwoProceduresShareAHash() => Assert.Empty(protocols
        .SelectMany(protocol => GetSides(protocol).senders.Select(method => (protocol, method.Name)))
        .GroupBy(procedure => NetworkHelpers.GetMethodHash(procedure.protocol, procedure.Name))
        .Where(group => group.Count() > 1 || group.Key <= NetworkHelpers.ConnectRpcMethodNameHash)
        .SelectMany(group => group));

    /// <summary>Else they would stand in the reports of failed calls.</summary>
    [Fact]
    public void ProtocolsWithTokensOrReceiptsAreSecret() => Assert.DoesNotContain(
        protocols.Where(protocol => typeof(IRpcProtocol).IsAssignableFrom(protocol) && !protocol.IsDefined(typeof(SecretAttribute))),
        protocol => GetSides(protocol).receivers.SelectMany(method => method.GetParameters()).Any(parameter =>
            !parameter.ParameterType.IsPrimitive &&
            _secretWords.Any(word => parameter.Name!.Contains(word, StringComparison.OrdinalIgnoreCase))));

    [Fact]
    public void EveryValueCanBeWrittenAndRead()
    {
        foreach (var type in values)
        {
            var written = Write(Sample.Create(type));
            var read = _serializer.ReadObject(new BinaryReader(new MemoryStream(written)));
            // The bytes are compared instead of the objects, which need no equality of their own
            // then. A field lost or changed in reading shows up when the value is written again.
            Assert.True(written.SequenceEqual(Write(read)), type.FullName);
        }
    }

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

    /// <summary>
    /// Tells whether a sender and its receiver describe the same call, though they may be written
    /// in different forms. A sender returning IAsyncOperation&lt;int&gt; fits a receiver that is a
    /// coroutine with an RpcResult&lt;int&gt; parameter, since GetResult gives int for both.
    /// </summary>
    private static bool Fit(Type protocol, MethodInfo sender, MethodInfo receiver)
    {
        var result = GetResult(sender);
        var isUnreliable = protocol.IsDefined(typeof(UnreliableAttribute));
        // A sender whose first parameter is an RpcBatch is a push; the batch itself is not counted
        // among the arguments.
        var isPush = sender.GetParameters() is [{ ParameterType: var first }, ..] && first == typeof(RpcBatch);
        var returnsNothing = sender.ReturnType == typeof(void);
        return GetArguments(sender).SequenceEqual(GetArguments(receiver))
            && returnsNothing == (isUnreliable || isPush)
            && (returnsNothing || sender.ReturnType.IsAssignableTo(typeof(IAsyncOperation)))
            && GetResult(receiver) == result;
    }
}
