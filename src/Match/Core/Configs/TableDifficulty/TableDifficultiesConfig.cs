namespace Core.Configs.TableDifficulty;

public class TableDifficultiesConfig
{
    /// <summary>By the match's table difficulty index.</summary>
    public TableDifficulty[] difficulties = [];
    public TableDifficulty bullsEyeDifficulty = null!;
}
