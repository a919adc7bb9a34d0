/*
 * Supplies the scenarios with the models of the cue collection. Each is built at its first read
 * and then kept, and the summary shares the stages model that the context hands out.
 */
namespace Client.Scenarios;

partial class ScenariosContext
{
    public DataModels.CuesCollectionProgression.StagesDataModel cuesCollectionProgressionStagesDataModel =>
        field ??= new(player.cuesCollectionProgressionModel);
    public ViewModels.Rewards.CuesCollectionProgression.RankBonusesViewModel cuesCollectionRankBonusesViewModel =>
        field ??= new(player.cuesCollectionProgressionModel, coreConfiguration.cuesConfig);
    public ViewModels.CuesCollectionProgression.SummaryViewModel cuesProgressionPointsSummaryViewModel =>
        field ??= new(cuesCollectionProgressionStagesDataModel, player.cuesCollectionProgressionModel);
}
