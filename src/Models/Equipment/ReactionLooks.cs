using Art.Icons;
using static Common.View.Configs.Reaction.ReactionsSetViewConfig;

namespace Common.View.Configs.Reaction;

/// <summary>An emoji's key is the name of its face, a phrase's that of its text.</summary>
internal static class ReactionLooks
{
    private static readonly ReactionsSetViewConfig[] _sets =
    [
        new("starter", "ReactionsSetStarter", ["smile", "laugh", "wink", "wow", "sad", "thinking"],
            ["PhraseGoodLuck", "PhraseNiceShot", "PhraseOops", "PhraseWellPlayed", "PhraseThanks", "PhraseSoClose"], SetType.Starter),
        new("regulars", "ReactionsSetRegulars", ["cool", "love", "angry"], ["PhraseWatchThis", "PhraseMeantThat", "PhraseTakeYourTime"], SetType.Starter),
        new("assistants", "ReactionsSetAssistants", [],
            ["PhraseKeepTheChange", "PhraseNoHardFeelings", "PhraseOnTheBoard", "PhraseChinUp", "PhraseRightOnTime", "PhraseLuckyDay"], SetType.Assistant),
        new("seasons", "ReactionsSetSeasons", ["party", "kiss", "sleepy", "tongue"], [], SetType.Season),
        new("drama", "ReactionsSetDrama", ["joy", "cry", "nervous"], [], SetType.Offer),
    ];

    public static ReactionsViewConfig Create() => new(
        [.. _sets.SelectMany(set => set.emojis).Select(key => new EmojiViewConfig(key, Icons.Sprite(key)))],
        [.. _sets.SelectMany(set => set.phrases).Select(key => new PhraseViewConfig(key, key))],
        _sets,
        [.. Enum.GetNames<DataTypes.ReactionSource>().Select(source => new ReactionSourceConfig(source, $"ReactionSource{source}"))]);

    public static ReactionsPacksViewConfig CreatePacks() => new([new("drama", Icons.Sprite("reactions"))]);
}
