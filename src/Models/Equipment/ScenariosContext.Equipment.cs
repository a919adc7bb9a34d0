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
    public ViewModels.ReactionsSets.ViewModel reactionsSetsViewModel { get; }
    public ViewModels.ReactionDirectSale.ViewModel reactionDirectSaleViewModel { get; }
    public DataModels.Equipment.PlayerAssistantDataModel playerAssistantDataModel { get; }
    public DataModels.Equipment.PlayerAssistantProgressionDataModel playerAssistantProgressionDataModel { get; }
    public ViewModels.Equipment.Assistant.AssistantBaseViewModel assistantBaseViewModel { get; }
    public ViewModels.Equipment.Assistant.PlayerAssistantProgressionViewModel playerAssistantProgressionViewModel { get; }
    public ViewModels.Equipment.Assistant.AssistantViewModel assistantViewModel { get; }
    public ViewModels.Equipment.Assistant.PlayerAssistantViewModel playerAssistantViewModel { get; }
    public ViewModels.Equipment.AssistantsCollection.PlayerAssistantsViewModel playerAssistantsViewModel { get; }
    public DataModels.CoreParametersBoosters.DataModel coreParametersBoostersDataModel { get; }
    public ViewModels.Equipment.CoreParametersBoosters.ViewModel coreParametersBoostersViewModel { get; }
    public ViewModels.Equipment.BadgesCounterViewModel equipmentBadgesCounterViewModel { get; }
    public ViewModels.Equipment.EquipmentViewModel equipmentViewModel { get; }
}
