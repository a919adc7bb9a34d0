/*
 * Gives the table BullsEyeWalls instead of plain ones; walls returns the instance that BuildWalls
 * receives through its out argument.
 */
using Orvex;

namespace Common.Core.Visualizers.Table;

[Original(Path)]
public sealed class BullsEyeTable : TableVisualizationContainer
{
    public const string Path = "Prefabs/Tables/BullsEye";

    private BullsEyeWalls _walls = null!;

    public override BaseWalls walls => _walls;

    protected override Node BuildWalls(Gutter gutter) => Nodes.New(() => new BullsEyeWalls(gutter), out _walls);
}
