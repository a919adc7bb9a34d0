namespace Client.Scenarios;

partial class ScenariosContext
{
    public DataModels.Equipment.PremiumDropConditionDataModel premiumDropConditionDataModel => field ??= new(player);
    public DataModels.Equipment.Cue.DataModel cueDataModel => field ??= new(player, premiumDropConditionDataModel);
    public DataModels.Equipment.Deck.DataModel deckDataModel => field ??= new(player);
    public ViewModels.Equipment.Cue.ViewModel cueViewModel =>
        field ??= new(coreConfiguration.cuesConfig, player.cueChargesModel, cueDataModel, localizationModel, timerDataModel);
    public ViewModels.Equipment.CuesCollection.ViewModel cuesCollectionViewModel => field ??= new(player.cuesCollectionModel, cueViewModel, cueDataModel);
    public ViewModels.Deck.ViewModel deckViewModel => field ??= new(this);
    public ViewModels.ReactionsCollection.ViewModel reactionsCollectionViewModel => field ??= new(player, configuration.reactions, localizationModel);
    public ViewModels.ReactionsSets.ViewModel reactionsSetsViewModel =>
        field ??= new(configuration.reactions, reactionsCollectionViewModel, reactionDirectSaleViewModel, localizationModel, player.reactionsCollectionModel);
    public ViewModels.ReactionDirectSale.ViewModel reactionDirectSaleViewModel => field ??= new(player, goodsViewModel, pricesViewModel);
    public DataModels.Equipment.PlayerAssistantDataModel playerAssistantDataModel => field ??= new(player);
    public DataModels.Equipment.PlayerAssistantProgressionDataModel playerAssistantProgressionDataModel => field ??= new(player.assistantsProgressionModel);
    public ViewModels.Equipment.Assistant.AssistantBaseViewModel assistantBaseViewModel =>
        field ??= new(player.assistantsProgressionModel, localizationModel, configuration.assistants);
    public ViewModels.Equipment.Assistant.PlayerAssistantProgressionViewModel playerAssistantProgressionViewModel =>
        field ??= new(playerAssistantProgressionDataModel, goodsViewModel, player.assistantsProgressionModel);
    public ViewModels.Equipment.Assistant.AssistantViewModel assistantViewModel =>
        field ??= new(player, assistantBaseViewModel, playerAssistantProgressionViewModel);
    public ViewModels.Equipment.Assistant.PlayerAssistantViewModel playerAssistantViewModel =>
        field ??= new(player, playerAssistantProgressionDataModel, assistantViewModel);
    public ViewModels.Equipment.AssistantsCollection.PlayerAssistantsViewModel playerAssistantsViewModel =>
        field ??= new(player.assistantsCollectionModel, playerAssistantViewModel, configuration.assistants);
    public DataModels.CoreParametersBoosters.DataModel coreParametersBoostersDataModel => field ??= new(player);
    public ViewModels.Equipment.CoreParametersBoosters.ViewModel coreParametersBoostersViewModel =>
        field ??= new(player, configuration.coreParametersBoostersConfig, localizationModel, coreParametersBoostersDataModel);
    public ViewModels.Equipment.BadgesCounterViewModel equipmentBadgesCounterViewModel => field ??= new(player, cueDataModel);
    public ViewModels.Equipment.EquipmentViewModel equipmentViewModel => field ??= new(this);
}
