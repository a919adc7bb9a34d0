namespace Client.Ui.Views.AccountProgress;

public class AccountProgressView
{
    public int levelIndex;
    public long experience;
    public long minExperience;
    public long maxExperience;
    public bool maxLevelReached;
}
