using Common.GameplayProtocols.Player.Goods;

namespace Client.Cheats;

/// <summary>Goods that nobody was granted, in every case that their reveal knows.</summary>
internal static class SampleGoods
{
    private const long Compensation = 13_740;
    private const string FirstPhrase = "PhraseKeepTheChange";

    private static AppliedCompensation inChips => new() { appliedGood = Chips(0, Compensation) };
    private static AppliedCompensation inGems => new() { appliedGood = Gems(0, Compensation) };

    public static IAppliedGood[] Create() =>
    [
        new AssistantsEnergyTokensAppliedGood { previousCount = 5, newCount = 10 },
        Cue(0, 320, isNew: true, paid: inChips), Cue(5, 320, paid: inChips), Cue(320, 320, paid: inGems),
        Cue(5, 320, isCrit: true, paid: inChips), Cue(320, 320, isCrit: true, paid: inChips),
        Gems(43, 50), Chips(0, 500),
        Avatar(), Avatar(inGems), Phrase(FirstPhrase), Phrase(FirstPhrase, inGems), Emoji(), Emoji(inChips),
        Cue(5, 10, isNew: true), Cue(5, 10), Cue(5, 320, isNew: true, isCrit: true), Cue(5, 320, isCrit: true),
        Cue(5, 320, isNew: true, isCrit: true, paid: inGems), Cue(5, 320, isCrit: true, paid: inChips),
        new LootBoxAppliedGood
        {
            lootBoxKey = "gold",
            content =
            [
                Gems(43, 50), Chips(0, 500), Avatar(), Avatar(inChips), Phrase(FirstPhrase), Phrase(FirstPhrase, inChips), Emoji(), Emoji(inGems),
                Cue(0, 5, isNew: true), Cue(3, 5, key: "EmberCue"), Cue(5, 320, isNew: true, isCrit: true), Cue(5, 320, isCrit: true),
                Cue(5, 320, isNew: true, isCrit: true, paid: inChips), Cue(5, 320, isCrit: true, paid: inChips)
            ]
        },
        Cue(10, 15, key: "LanternCue"), Emoji(), Phrase(FirstPhrase), Chips(620, 700), Avatar(), Phrase("PhraseNoHardFeelings")
    ];

    private static SoftCurrencyAppliedGood Chips(long from, long to) => new() { previousAmount = from, newAmount = to, modifiers = [] };

    private static HardCurrencyAppliedGood Gems(long from, long to) => new() { previousAmount = from, newAmount = to, modifiers = [] };

    private static AvatarAppliedGood Avatar(AppliedCompensation? paid = null) => new() { avatarKey = "raccoon", isNew = paid == null, compensation = paid };

    private static PhraseAppliedGood Phrase(string key, AppliedCompensation? paid = null) => new() { reactionKey = key, isNew = paid == null, compensation = paid };

    private static EmojiAppliedGood Emoji(AppliedCompensation? paid = null) => new() { reactionKey = "party", isNew = paid == null, compensation = paid };

    private static CueAppliedGood Cue(int from, int to, bool isNew = false, bool isCrit = false, AppliedCompensation? paid = null, string key = "HarbourCue") => new()
    {
        cueKey = key,
        previousCount = from,
        newCount = to,
        isNew = isNew,
        modifiers = isCrit ? [new CritCueModifier { beforeModification = 7, afterModification = 10, multiplier = 1.4f }] : [],
        compensation = paid
    };
}
