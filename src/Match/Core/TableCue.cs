using Common.DataTypes;

namespace Common.Core;

/// <summary>The cue of a table without participants.</summary>
public abstract class TableCue
{
    public string cueKey = null!;
    public int levelIndex;
    public CueLevelSpecification cueLevelSpecification = null!;
}
