using Client.Ui.Views.ReactionsCollection;
using Client.Ui.Views.ReactionsSets;
using Common.View.Configs.Reaction;
using static Common.View.Configs.Reaction.ReactionsSetViewConfig;

namespace Client.ViewModels.ReactionsSets;

public sealed class ViewModel(
    ReactionsViewConfig config, ReactionsCollection.ViewModel reactions, ReactionDirectSale.ViewModel directSale,
    QuarnMobile.Localization.IModel localization, Player.ReactionsCollection.IModel collection)
{
    public ReactionsSetView[] GetAllReactionsSets() => [.. GetAvailableReactionsSetsConfigs().OrderBy(set => set.setType).Select(CreateSetView)];

    /// <summary>The sets of seasons and offers stay hidden until the player has something from them.</summary>
    public IEnumerable<ReactionsSetViewConfig> GetAvailableReactionsSetsConfigs() =>
        config.sets.Where(set => set.setType is SetType.Starter or SetType.Assistant || GetKeys(set).Any(collection.IsUnlocked));

    public string FindReactionSetKeyByReaction(string reactionKey) =>
        Array.Find(config.sets, set => GetKeys(set).Contains(reactionKey))?.reactionsSetKey ?? throw new NoSetForReactionFoundException(reactionKey);

    public ReactionsSetSlotView<EmojiView> GetEmojiSlotView(string reactionKey) =>
        new() { reactionView = reactions.GetEmojiView(reactionKey), directSaleProductView = directSale.GetProduct(reactionKey) };

    public ReactionsSetSlotView<PhraseView> GetPhraseSlotView(string reactionKey) =>
        new() { reactionView = reactions.GetPhraseView(reactionKey), directSaleProductView = directSale.GetProduct(reactionKey) };

    private static IEnumerable<string> GetKeys(ReactionsSetViewConfig set) => set.emojis.Concat(set.phrases);

    private ReactionsSetView CreateSetView(ReactionsSetViewConfig set) => new()
    {
        reactionsSetKey = set.reactionsSetKey,
        emojis = set.emojis.ToDictionary(key => key, GetEmojiSlotView),
        phrases = set.phrases.ToDictionary(key => key, GetPhraseSlotView),
        name = localization.GetText(set.nameLocalizationKey)
    };
}

public sealed class NoSetForReactionFoundException : Exception
{
    public NoSetForReactionFoundException(string reactionKey) : base("No set for reaction found") => Data["ReactionKey"] = reactionKey;
}
