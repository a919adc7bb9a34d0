/*
 * Holds the pool tips that HouseAds shows in turn, each a key for its words and a drawing of the
 * shot. AdSheet looks up "HouseAdGhost" as "HouseAdGhostTitle" and "HouseAdGhostText", so a new
 * tip needs both texts.
 */
using Art.Table;

namespace Desktop;

/// <param name="key">With "Title" and "Text" behind it, the keys of its words.</param>
public sealed record PoolTip(string key, ShotDiagram diagram)
{
    /// <summary>
    /// The order here is the order of showing. The list must not be empty, as HouseAds divides by
    /// its length.
    /// </summary>
    public static readonly PoolTip[] all =
    [
        new("HouseAdGhost", new(
            cueBall: new(-.25f, -.2f), 3, way: [new(.74f, .2f), new(1.275f, .644f)],
            others: [(8, new(-.72f, .34f)), (11, new(.86f, -.38f)), (14, new(.1f, .42f))])),
        new("HouseAdBank", new(
            cueBall: new(-.78f, -.19f), 2, way: [new(-.56f, .24f), new(-.42f, .597f), new(0, -.66f)],
            others: [(8, new(.72f, .26f)), (13, new(.95f, -.3f)), (9, new(-1.02f, .46f))])),
        new("HouseAdPosition", new(
            cueBall: new(-.2f, .12f), 5, way: [new(.72f, .3f), new(1.275f, .648f)],
            others: [(8, new(1.14f, -.47f)), (10, new(-.78f, -.34f)), (15, new(.12f, -.4f))],
            cueBallEnd: new(.94f, -.195f))),
    ];
}
