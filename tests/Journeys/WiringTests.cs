/*
 * Compares, by reflection, what the client assemblies name with what the server assembly offers.
 * FindUsedMembers reads the member references of a compiled assembly, and FindUsedSides narrows
 * them to the senders or receivers of the player protocols. Each test subtracts one set from
 * another and hands the rest to AssertNone, which lists it in the failure. Only the snapshot test
 * plays a journey, since filled fields show only at run time.
 */
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;
using Cheats = Common.GameplayProtocols.Player.Cheats.IServer;
using Snapshot = Common.GameplayProtocols.Player.ClientInitializer.ServerContext;

namespace Journeys;

/// <summary>What one side of a player's connection uses, the other side has.</summary>
public class WiringTests : Journey
{
    /// <summary>
    /// Loaded by simple name, so they must lie where the test can resolve them; one that fails to
    /// load fails every test of the class, as this is a static initializer.
    /// </summary>
    private static readonly Assembly[] _client = [.. new[] { "Services", "Player", "Models", "Flows" }.Select(Assembly.Load)];
    private static readonly Assembly _server = typeof(LocalServer.Server).Assembly;

    [Fact]
    public void TheServerFillsTheRecordsThatModulesRead()
    {
        var snapshot = Play().OnServer(account => account.TakeSnapshot());

        // Non-null counts as filled, so a field of a plain value type passes whatever it holds.
        var filled = typeof(Snapshot).GetFields().Where(field => field.GetValue(snapshot) != null).Select(field => field.Name).ToList();
        var read = _client.SelectMany(FindUsedMembers).Where(member => member.DeclaringType == typeof(Snapshot)).Select(field => field.Name).ToList();
        AssertNone("Read, but not filled", read.Except(filled));
        AssertNone("Filled, but not read", filled.Except(read));
        // Catches a field that is neither read nor filled, which the two comparisons above let
        // through.
        AssertNone("Not filled", typeof(Snapshot).GetFields().Select(field => field.Name).Except(filled));
    }

    [Fact]
    public void EveryCheatIsServed()
    {
        var served = _server.GetTypes().SelectMany(type => type.GetMethods()).Where(method => method.IsDefined(typeof(LocalServer.CheatAttribute)));

        AssertNone("Not served", typeof(Cheats.ISender).GetMethods().Select(method => method.Name).Except(served.Select(method => method.Name)));
    }

    [Fact]
    public void EveryRequestIsServed()
    {
        var served = _server.GetTypes().SelectMany(type => type.GetInterfaces())
            .Where(type => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(LocalServer.IServes<>))
            .Select(serves => serves.GenericTypeArguments[0]);

        // The declaring type of a sender is its protocol, the same type that IServes takes as its
        // argument. Cheats are exempt here because EveryCheatIsServed checks them method by
        // method.
        var requested = _client.SelectMany(assembly => FindUsedSides(assembly, "Server+ISender")).Select(sender => sender.DeclaringType!);
        // no player builds the earlier form of the leagues
        AssertNone("Not served", requested.Except([.. served, typeof(Cheats), typeof(Common.GameplayProtocols.Player.Leagues.IServer)]));
    }

    [Fact]
    public void EveryPushIsHandled()
    {
        var handled = _client.SelectMany(assembly => assembly.GetTypes()).SelectMany(type => type.GetInterfaces());

        AssertNone("Not handled", FindUsedSides(_server, "Client+IReceiver").Except(handled));
    }

    /// <summary>
    /// The message is built even when nothing is found, so the sequence is run twice and must give
    /// the same items again.
    /// </summary>
    private static void AssertNone<T>(string fault, IEnumerable<T> found) => Assert.False(found.Any(), $"{fault}: {string.Join(", ", found)}");

    /// <summary>
    /// The suffix is matched loosely: "Server+ISender" takes in IParallelServer as well as IServer.
    /// </summary>
    private static List<Type> FindUsedSides(Assembly assembly, string side) =>
    [
        .. FindUsedMembers(assembly).Select(member => member.DeclaringType!)
            .Where(type => type.FullName!.StartsWith("Common.GameplayProtocols.Player.") && type.FullName.EndsWith(side))
    ];

    /// <summary>The fields and methods of other assemblies that its code names.</summary>
    private static List<MemberInfo> FindUsedMembers(Assembly assembly)
    {
        using var file = new PEReader(File.OpenRead(assembly.Location));
        var metadata = file.GetMetadataReader();
        // The list is built before the reader is disposed; a lazy query would read closed
        // metadata. Members of constructed generic types have another kind of parent and are left
        // out.
        return
        [
            .. from handle in metadata.MemberReferences
               where metadata.GetMemberReference(handle).Parent.Kind == HandleKind.TypeReference
               select assembly.ManifestModule.ResolveMember(MetadataTokens.GetToken(handle))!
        ];
    }
}
