/*
 * Sends the server each request that takes arguments, filled by reflection with hostile values,
 * and checks that chips and gems stay the same, no error is recorded and another player is still
 * served. The requests are found through the protocols the server implements; Send turns one into
 * a call, and Make builds its arguments recursively for the chosen Hostility. A second test checks
 * that oversized data is refused and not kept.
 */
using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace LocalServer.Tests;

/// <summary>Every request there is, with arguments that no client of ours would send.</summary>
public sealed class HostileRequestTests : IDisposable
{
    /// <summary>
    /// IServes&lt;&gt; leads to the protocols, and the cheats are added by hand. Distinct is needed
    /// because GetInterfaces repeats a protocol for each type that implements it.
    /// </summary>
    private static readonly MethodInfo[] _requests =
    [
        .. typeof(Server).Assembly.GetTypes().SelectMany(type => type.GetInterfaces())
            .Where(type => type.IsGenericType && type.GetGenericTypeDefinition() == typeof(IServes<>))
            .Select(serves => serves.GenericTypeArguments[0]).Append(typeof(Wire.Cheats.IServer)).Distinct()
            .SelectMany(protocol => protocol.GetNestedType("ISender")!.GetMethods())
            .Where(request => request.GetParameters().Length > 0)
    ];

    private readonly TestServer _test = new();

    public enum Hostility { Null, NullInside, Negative, Huge, Unknown }

    public void Dispose() => _test.Dispose();

    [Theory]
    [InlineData(Hostility.Null)]
    [InlineData(Hostility.NullInside)]
    [InlineData(Hostility.Negative)]
    [InlineData(Hostility.Huge)]
    [InlineData(Hostility.Unknown)]
    public void NoneGrantsTakesOrFaults(Hostility hostility)
    {
        var (player, bystander) = (_test.Join(), _test.Join());
        // enough for every feature to open
        player.OnServer(account => account.Get<Clubs>().AddPoints(0, 20));
        // Read after the points are added, so what they bring is not blamed on the first request.
        var wealth = player.OnServer(GetWealth);
        List<string> faults = [];

        foreach (var request in _requests)
        {
            // An earlier request may have cost the player the connection, and the next one needs a
            // live one.
            if (player.connection.disconnectData != null)
                player.LogIn();
            var call = Send(player.connection, request, hostility);
            _test.WaitUntil(() => call.isFinished);

            // Compared with the state after the previous request, not with the start, so a change
            // is charged to one request.
            var before = wealth;
            wealth = player.OnServer(GetWealth);
            faults.AddRange(
                _test.errors.Concat(wealth == before ? [] : [$"{before} became {wealth}"]).Select(fault => $"{request.DeclaringType}.{request.Name}: {fault}"));
            _test.errors.Clear();
        }

        Assert.True(faults.Count == 0, string.Join("\n", faults));
        bystander.Ask<Wire.ClientPrefs.IServer.ISender>(prefs => prefs.SetLeftHanded(true));
    }

    [Fact]
    public void WhatTheServerKeepsHasALimit()
    {
        var player = _test.Join();
        // The keys alone exceed a million characters, while the values are a placement from the
        // player's own snapshot, leaving size as the fault.
        var tokens = Enumerable.Range(0, 1000).ToDictionary(number => new string('x', 1000) + number, _ => player.snapshot.adsWinnerSoftBonus.placementId);

        Assert.Throws<Wire.RequestRefusedException>(() => player.Ask<Wire.AdCurrency.IServer.ISender>(ads => ads.TryAddRewardTokens(tokens)));
        Assert.Throws<Wire.RequestRefusedException>(() => player.Ask<Wire.ClientIp.IServer.ISender>(address => address.SendClientIp(new string('x', 1_000_000))));

        Assert.True(player.LogIn() is { adCurrency.adRewardsMap.Count: 0, clientIp.requested: true });
    }

    private static (long chips, long gems) GetWealth(Account account) => (account.Get<Chips>().amount, account.Get<Gems>().amount);

    private static IAsyncOperation Send(IRpcConnection connection, MethodInfo request, Hostility hostility)
    {
        var sender = typeof(IRpcConnection).GetMethod(nameof(IRpcConnection.GetSender))!.MakeGenericMethod(request.DeclaringType!).Invoke(connection, null);
        return (IAsyncOperation)request.Invoke(sender, [.. request.GetParameters().Select(parameter => Make(parameter.ParameterType, hostility, depth: 0))])!;
    }

    private static object? Make(Type type, Hostility hostility, int depth)
    {
        // Past depth 3 whatever can be null becomes null, which ends types that contain
        // themselves. Under NullInside the arguments exist, but what they hold is null.
        var isNull = hostility switch { Hostility.Null => true, Hostility.NullInside => depth > 0, _ => depth > 3 };
        if (isNull && (!type.IsValueType || Nullable.GetUnderlyingType(type) != null))
            return null;
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string) || type == typeof(object))
            return hostility == Hostility.Huge ? new string('x', 20_000) : "unknown";
        if (type.IsEnum)
            return Enum.ToObject(type, hostility == Hostility.Negative ? -1 : 99);
        // Under Unknown and the two null cases a number becomes 99, while types such as DateTime,
        // to which 99 cannot be converted, take MinValue. bool has neither limit and ends up false
        // below.
        if (type.GetField(hostility == Hostility.Huge ? "MaxValue" : "MinValue") is { IsStatic: true } limit)
            return hostility is Hostility.Huge or Hostility.Negative || !type.IsPrimitive ? limit.GetValue(null) : Convert.ChangeType(99, type, null);
        if (type.IsPrimitive)
            return Activator.CreateInstance(type);
        if (type.IsAbstract)
            return type.Assembly.GetTypes().FirstOrDefault(other => !other.IsAbstract && other.IsAssignableTo(type)) is { } concrete
                ? Make(concrete, hostility, depth)
                : null;
        return type.IsAssignableTo(typeof(IEnumerable))
            ? MakeCollection(type, inner => Make(inner, hostility, depth + 1))
            : MakeRecord(type, inner => Make(inner, hostility, depth + 1));
    }

    /// <summary>
    /// Holds one entry where it can. Add on a dictionary would throw for a null key, so that
    /// dictionary stays empty, while a list takes the null.
    /// </summary>
    private static object MakeCollection(Type type, Func<Type, object?> make)
    {
        var collection = type.IsArray ? Activator.CreateInstance(type, 1)! : Activator.CreateInstance(type)!;
        if (collection is Array array)
            array.SetValue(make(type.GetElementType()!), 0);
        else if (type.GenericTypeArguments.Select(make).ToArray() is var entry and ([_] or [not null, _]))
            type.GetMethod("Add")!.Invoke(collection, entry);
        return collection;
    }

    private static object MakeRecord(Type type, Func<Type, object?> make)
    {
        // No constructor runs, so none can reject the values; fields that are not public keep
        // their defaults.
        var record = RuntimeHelpers.GetUninitializedObject(type);
        foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public))
            field.SetValue(record, make(field.FieldType));
        return record;
    }
}
