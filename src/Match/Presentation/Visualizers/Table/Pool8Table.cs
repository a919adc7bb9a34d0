using Orvex;

namespace Common.Core.Visualizers.Table;

/// <summary>The table of eight-ball matches.</summary>
[Original(Path)]
public sealed class Pool8Table : TableVisualizationContainer
{
    public const string Path = "Prefabs/Tables/Pool8";

    private Pool8Walls _walls = null!;

    public override BaseWalls walls => _walls;

    protected override Node BuildWalls(Gutter gutter) => Nodes.New(() => new Pool8Walls(gutter), out _walls);
}
