/*
 * An eight-ball table that takes its look from EventLook.all by index, with the path that belongs
 * to each look.
 */
using Art.Events;
using Orvex;

namespace Common.Core.Visualizers.Table;

/// <summary>The eight-ball table in an event's cloth.</summary>
[Original(EventPath, EventLook.Count)]
public sealed class EventTable(int lookIndex) : Pool8Table(EventLook.all[lookIndex].table)
{
    private const string EventPath = "Prefabs/Tables/Event";

    /// <summary>
    /// Paths count from 1 with two digits: the look at index 0 has the path Prefabs/Tables/Event01.
    /// </summary>
    public static string GetPath(EventLook look) => $"{EventPath}{Array.IndexOf(EventLook.all, look) + 1:D2}";
}
