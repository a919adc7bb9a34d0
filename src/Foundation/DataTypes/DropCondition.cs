namespace Common.DataTypes;

/// <summary>When a cue of the collection drops.</summary>
public abstract class DropCondition
{
    public int clubIndex;
}
