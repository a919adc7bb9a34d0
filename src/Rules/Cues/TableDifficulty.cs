namespace Core.Configs.TableDifficulty;

/// <summary>The cue parameters that count as exactly on target at a table.</summary>
public class TableDifficulty
{
    public float targetCueForceValue;
    public float targetCueAccuracyValue;
    public float targetCueBounceValue;
    public float targetCueSpinValue;
}

public class TableDifficultiesConfig
{
    /// <summary>By the match's table difficulty index.</summary>
    public TableDifficulty[] difficulties = [];
    public TableDifficulty bullsEyeDifficulty = null!;
}
