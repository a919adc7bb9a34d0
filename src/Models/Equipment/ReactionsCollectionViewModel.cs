using Client.Player;
using Client.Ui.Views.ReactionsCollection;
using Common.View.Configs.Reaction;
using Orvex;

namespace Client.ViewModels.ReactionsCollection;

public sealed class ViewModel(IPlayer player, ReactionsViewConfig reactionsViewConfig, QuarnMobile.Localization.IModel localizationModel)
{
    private Player.ReactionsCollection.IModel collection => player.reactionsCollectionModel;

    public EmojiView GetEmojiView(string reactionKey) => Fill(new EmojiView { emojiImage = GetEmojiImage(reactionKey) }, reactionKey);

    public PhraseView GetPhraseView(string reactionKey) => Fill(new PhraseView { phrase = GetPhraseLocalized(reactionKey) }, reactionKey);

    public ReactionView GetReactionView(string reactionKey) =>
        collection.IsEmoji(reactionKey) ? GetEmojiView(reactionKey)
        : collection.IsPhrase(reactionKey) ? GetPhraseView(reactionKey)
        : throw new Exception("Unknown reaction type for view") { Data = { ["ReactionKey"] = reactionKey } };

    public ReactionSourceView GetSourceView(string reactionKey)
    {
        var source = player.reactionSourceModel.sources[reactionKey];
        return new() { source = source, lockReason = localizationModel.GetText(reactionsViewConfig.GetReactionSource(source.ToString()).lockReasonLocalizationKey) };
    }

    public ReactionsDeckView GetDeckView() => new()
    {
        emojiSlots = player.reactionsDeckModel.emojiSlots.Select(GetEmojiView).Index().ToDictionary(),
        phraseSlots = player.reactionsDeckModel.phraseSlots.Select(GetPhraseView).Index().ToDictionary()
    };

    public Sprite GetEmojiImage(string reactionKey) => reactionsViewConfig.GetEmoji(reactionKey)!.image;

    public string GetPhraseLocalized(string reactionKey) => localizationModel.GetText(reactionsViewConfig.GetPhrase(reactionKey)!.phraseLocalizationKey);

    private T Fill<T>(T view, string reactionKey) where T : ReactionView
    {
        view.reactionKey = reactionKey;
        view.isUnlocked = collection.IsUnlocked(reactionKey);
        view.sourceView = GetSourceView(reactionKey);
        view.isUnwatched = collection.IsUnwatched(reactionKey);
        view.isSelected = player.reactionsDeckModel.IsInDeck(reactionKey);
        return view;
    }
}
