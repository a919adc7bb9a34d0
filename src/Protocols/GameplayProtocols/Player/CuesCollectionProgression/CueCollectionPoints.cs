namespace Common.GameplayProtocols.Player.CuesCollectionProgression;

public sealed class CueCollectionPoints
{
    /// <summary>By the index of the level that the cue reaches.</summary>
    public required int[] collectionPoints;
}
