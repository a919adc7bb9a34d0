/*
 * Supplies the table variant with lockable pockets: it turns on the base template's locker branch
 * and builds its walls as Pool8Walls, kept for the walls property.
 */
using Orvex;

namespace Common.Core.Visualizers.Table;

/// <summary>The table of episodes, whose pockets can be closed.</summary>
[Original(Path)]
public sealed class PveTable : TableVisualizationContainer
{
    public const string Path = "Prefabs/Tables/Pve";

    private Pool8Walls _walls = null!;

    public override BaseWalls walls => _walls;

    protected override bool hasLockers => true;

    protected override Node BuildWalls(Gutter gutter) => Nodes.New(() => new Pool8Walls(gutter), out _walls);
}
