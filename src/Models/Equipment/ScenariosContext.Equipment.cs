namespace Client.Scenarios;

partial class ScenariosContext
{
    public DataModels.Equipment.PremiumDropConditionDataModel premiumDropConditionDataModel { get; }
    public DataModels.Equipment.Cue.DataModel cueDataModel { get; }
    public DataModels.Equipment.Deck.DataModel deckDataModel { get; }
    public ViewModels.Equipment.Cue.ViewModel cueViewModel { get; }
    public ViewModels.Equipment.CuesCollection.ViewModel cuesCollectionViewModel { get; }
    public ViewModels.Deck.ViewModel deckViewModel { get; }
    public ViewModels.ReactionsCollection.ViewModel reactionsCollectionViewModel { get; }
}
