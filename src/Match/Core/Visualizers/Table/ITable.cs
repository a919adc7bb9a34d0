namespace Common.Core.Visualizers.Table;

/// <summary>What the match needs of the table on the screen.</summary>
public interface ITable
{
    IPockets pockets { get; }
    IGutter gutter { get; }
    IShadows shadows { get; }
    IWalls walls { get; }
}
