using Client.Ui.Views.Equipment;
using Client.ViewModels.Rewards.CuesCollectionProgression;

namespace Client.ViewModels.Deck;

public sealed class ViewModel(Player.Deck.IModel deckModel, Equipment.Cue.ViewModel cueViewModel, RankBonusesViewModel rankBonusesViewModel)
{
    public DeckView GetView() => new()
    {
        assistant = GetAssistant(),
        cue = GetCue(),
        rankBonusesView = rankBonusesViewModel.GenerateCurrentRankBonusesView()
    };

    public DeckView.BaseDeckAssistant GetAssistant() => new DeckView.LockedDeckAssistant();

    public Cue GetCue() => cueViewModel.GetCue(deckModel.cueKey);
}
