namespace Client.Scenarios;

partial class ScenariosContext
{
    public ViewModels.WinStreak.ViewModel winStreakViewModel => field ??= new(this);
    public ViewModels.VipBrawl.ViewModel vipBrawlViewModel => field ??= new(this);
}
