using System.Collections;
using System.Reflection;
using Client.Player;

namespace Journeys;

/// <summary>All that a client knows of its player, as lines of text: what its models answer, and the records behind them.</summary>
internal static class ClientState
{
    private const int MaxDepth = 12;
    private const BindingFlags AnyField = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Models, and members at any depth, in which a fresh login differs by design.</summary>
    private static readonly HashSet<string> _ofOneSession =
    [
        // what the server tells one connection, and what it picks at a login to show unasked
        "serverDelayedStopNotifierModel", "forceServerRedirectModel", "spinWheelDailyWatchModel", "offersToShowModel",
        // what the last session has left unfinished, read once
        "matchmakingModel", "matchFinderModel", "currentMatch", "hasNotFinishedMath",
        // calendars for the notifications, and the boxes that higher leagues would pay in this club: no push renews them
        "eventStartUtcs", "seasonStartUtcs", "firstLeagueTutorialModel.leagues",
        // read once, when the offer arrives
        "needAfterClubWatch",
        // where the climb on a league's board begins
        "previousPlaceNumber"
    ];

    /// <summary>The events of the episodes that have finished: a login closes them, and begins the next.</summary>
    public static List<string> FindFinishedEvents(IPlayer player) =>
        [.. Describe(player, []).Where(line => line.StartsWith("pve") && line.Contains(".state = FinishedState")).Select(line => line[..line.IndexOf('.')])];

    public static List<string> Describe(IPlayer player, List<string> exceptModels) =>
    [
        .. from facet in typeof(IPlayer).GetProperties()
           where facet.Name.EndsWith("Model") || facet.Name == nameof(IPlayer.vipBrawlFacade)
           where !_ofOneSession.Contains(facet.Name) && !exceptModels.Contains(facet.Name)
           let model = facet.GetValue(player)!
           let answers = facet.PropertyType.GetInterfaces().Prepend(facet.PropertyType).SelectMany(type => type.GetProperties())
           let records = model.GetType().GetFields(AnyField).Where(HoldsRecord).Select(field => field.GetValue(model)).OfType<object>().SelectMany(GetMembers)
           from member in Read(model, answers).Concat(records)
           where !_ofOneSession.Contains(member.name) && !_ofOneSession.Contains($"{facet.Name}.{member.name}")
           select $"{facet.Name}.{member.name} = {Write(member.value, 0)}"
    ];

    private static bool HoldsRecord(FieldInfo field) => field.FieldType.Name.EndsWith("Context") && field.FieldType.Assembly == typeof(Common.Players.IConnection).Assembly;

    private static IEnumerable<(string name, object? value)> GetMembers(object record) =>
        record.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public).Select(field => (field.Name, field.GetValue(record)))
            .Concat<(string name, object? value)>(Read(record, record.GetType().GetProperties(BindingFlags.Instance | BindingFlags.Public)))
            .Where(member => !_ofOneSession.Contains(member.name));

    private static IEnumerable<(string name, object? value)> Read(object owner, IEnumerable<PropertyInfo> properties) =>
        properties.Where(property => property.GetIndexParameters().Length == 0).Select(property => (property.Name, Read(owner, property)));

    private static object? Read(object owner, PropertyInfo property)
    {
        try
        {
            return property.GetValue(owner);
        }
        catch (TargetInvocationException)
        {
            return "(no value)";
        }
    }

    /// <summary>Collections are sorted: a push appends where a snapshot may not.</summary>
    private static string Write(object? value, int depth) => value switch
    {
        null or string or IConvertible or TimeSpan => $"{value ?? "null"}",
        Delegate => "",
        _ when depth > MaxDepth => "...",
        IEnumerable items => $"[{string.Join(", ", items.Cast<object?>().Select(item => Write(item, depth + 1)).Order(StringComparer.Ordinal))}]",
        _ => $"{value.GetType().Name} {{{string.Join(", ", GetMembers(value).Select(member => $"{member.name}: {Write(member.value, depth + 1)}"))}}}"
    };
}
