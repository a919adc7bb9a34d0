/*
 * Builds an eight-ball table in a given look, which its walls and the lighting of its balls share.
 * The constructors take the classic look, a club's look by index, or any other.
 */
using Art.Clubs;
using Art.Table;
using Orvex;

namespace Common.Core.Visualizers.Table;

using BallsLightingConfig = BilliardBall.BallsLightingConfig;

/// <summary>The table of eight-ball matches. Each club has one of its own.</summary>
[Original(Path)]
[Original(ClubPath, ClubLook.Count)]
public class Pool8Table(TableLook look) : TableVisualizationContainer
{
    public const string Path = "Prefabs/Tables/Pool8";
    private const string ClubPath = "Prefabs/Tables/Club";

    private Pool8Walls _walls = null!;

    public Pool8Table() : this(TableLook.classic)
    {
    }

    public Pool8Table(int clubIndex) : this(ClubLook.Of(clubIndex).table)
    {
    }

    public override BaseWalls walls => _walls;
    public override TableLook look { get; } = look;
    /// <summary>
    /// The lighting gets the cloth of this very look, so the two can't differ.
    /// </summary>
    public override BallsLightingConfig lighting { get; } = new() { cloth = look.cloth };

    /// <summary>
    /// Indices count from 0, paths from 1: index 0 gives Prefabs/Tables/Club01.
    /// </summary>
    public static string GetClubPath(int clubIndex) => $"{ClubPath}{clubIndex + 1:D2}";

    protected override Node BuildWalls(Gutter gutter) => Nodes.New(() => new Pool8Walls(gutter) { look = look }, out _walls);
}
