using System.Collections;
using Client.Player.ReactionsDeck;
using Client.Ui.Equipment.Reaction;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.ReactionsCollection;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios.Equipment;

internal sealed class ReactionsCollectionSectionScenario(LobbyMainFlowScenariosContext lobby)
    : SectionScenario(lobby, SectionMode.Reactions, "ReactionsCollectionHeader")
{
    private ReactionsCollectionWidget collection => menu.reactionsCollectionWidget;
    private ReactionsDeckView deckView => scenarios.reactionsCollectionViewModel.GetDeckView();

    protected override void Subscribe()
    {
        player.reactionsCollectionEvents.onReactionUnlocked += OnReactionUnlocked;
        player.reactionsCollectionEvents.onReactionWatched += SetDirty;
        player.reactionDirectSaleEvents.onProductBought += SetDirty;
        player.reactionsDeckEvents.onEmojiSelected += OnSelectedInDeck;
        player.reactionsDeckEvents.onPhraseSelected += OnSelectedInDeck;
    }

    protected override void Unsubscribe()
    {
        player.reactionsCollectionEvents.onReactionUnlocked -= OnReactionUnlocked;
        player.reactionsCollectionEvents.onReactionWatched -= SetDirty;
        player.reactionDirectSaleEvents.onProductBought -= SetDirty;
        player.reactionsDeckEvents.onEmojiSelected -= OnSelectedInDeck;
        player.reactionsDeckEvents.onPhraseSelected -= OnSelectedInDeck;
    }

    protected override void OnOpened()
    {
        // the sets before it can fill the screen so exactly that nobody would look for more
        if (collection.reactionsSetWidgets.FirstOrDefault(set => set.clickRegistrators.Keys.Any(player.reactionsCollectionModel.IsUnwatched)) is { } withNews)
            collection.ScrollTo(withNews);
    }

    protected override void Refill() => collection.Prepare(deckView, scenarios.reactionsSetsViewModel.GetAllReactionsSets());

    protected override void RefreshCard(string key)
    {
        var sets = scenarios.reactionsSetsViewModel;
        var setKey = sets.FindReactionSetKeyByReaction(key);
        var set = collection.reactionsSetWidgets.First(widget => widget.reactionSetKey == setKey);
        if (player.reactionsCollectionModel.IsEmoji(key))
            set.RefreshEmoji(key, sets.GetEmojiSlotView(key));
        else if (player.reactionsCollectionModel.IsPhrase(key))
            set.RefreshPhrase(key, sets.GetPhraseSlotView(key));
        else
            throw new Exception("Reaction not found in collection widget - unknown type.") { Data = { ["ReactionKey"] = key } };
        if (player.reactionsDeckModel.IsInDeck(key))
            collection.reactionsDeckWidget.Prepare(deckView);
    }

    protected override void DeclareClicks(Builder clicks)
    {
        AddSlots(collection.reactionsDeckWidget.emojiSlotWidgets, player.reactionsDeckModel.emojiSlots);
        AddSlots(collection.reactionsDeckWidget.phraseSlotWidgets, player.reactionsDeckModel.phraseSlots);
        foreach (var (key, click) in collection.reactionsSetWidgets.SelectMany(set => set.clickRegistrators))
            clicks.AddAction(click, () => ReactionCardProcess(key));

        // the deck's lists are live, so a slot opens what it holds at the click
        void AddSlots(IReadOnlyList<DeckSlotWidget> slots, IReadOnlyList<string> keys)
        {
            foreach (var (index, slot) in slots.Index())
                clicks.AddAction(slot.clickRegistrator, () => ReactionCardProcess(keys[index]));
        }
    }

    private IEnumerator ReactionCardProcess(string reactionKey)
    {
        var card = new ScenarioResult<ReactionCardScenario.SelectForDeckAction>();
        yield return new ReactionCardScenario(lobby, reactionKey).Process(card);
        if (!card.hasResult)
            yield break;

        var slotIndex = new ScenarioResult<int>();
        yield return new SelectDeckSlotScenario(lobby, reactionKey, menu).Process(slotIndex);
        if (!slotIndex.hasResult)
            yield break;
        var slot = new SlotData(slotIndex.GetValue(), reactionKey);
        if (player.reactionsCollectionModel.IsEmoji(reactionKey))
            player.reactionsDeckController.SelectEmoji(slot);
        else
            player.reactionsDeckController.SelectPhrase(slot);
    }

    /// <summary>It may bring a hidden set to light.</summary>
    private void OnReactionUnlocked(string reactionKey) => SetNeedsRefill();

    private void OnSelectedInDeck(ISlotData slotData, string oldReactionKey)
    {
        SetDirty(slotData.reactionKey);
        SetDirty(oldReactionKey);
    }
}
