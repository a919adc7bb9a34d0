namespace Client.Scenarios;

partial class ScenariosContext
{
    public DataModels.CuesCollectionProgression.StagesDataModel cuesCollectionProgressionStagesDataModel { get; }
    public ViewModels.Rewards.CuesCollectionProgression.RankBonusesViewModel cuesCollectionRankBonusesViewModel { get; }
    public ViewModels.CuesCollectionProgression.SummaryViewModel cuesProgressionPointsSummaryViewModel { get; }
}
