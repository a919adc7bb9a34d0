/*
 * Supplies a sample letter of each kind to the ShowExample methods of the mail widgets. A property
 * builds a new letter on every read and passes it through Complete, which adds the title, date and
 * picture settings, so a change to one sample doesn't reach the next read.
 */
using Art.Icons;
using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.Views.Mail.Letters;
using Common.Localization;
using SkiaSharp;
using Ui.Templates;

namespace Client.Ui.Mail;

/// <summary>One letter of each kind, for the gallery.</summary>
internal static class LetterExamples
{
    /// <summary>
    /// Not consumed, so it is claimable and shows the claim button.
    /// </summary>
    public static GoodAccrualLetterView gift => Complete("GoodAccrualLetterTitle", "gift", Palette.azure, new GoodAccrualLetterView
    {
        message = "Welcome to the club! Here is something to get you started.", goodViews = [GoodExamples.promised[0], GoodExamples.lootBox],
        badgesCount = new() { primaryNotificationsCount = 1 },
    });

    public static InfoMessageLetterView message => Complete("InfoMessageLetterTitle", "mail", Palette.petrol, new InfoMessageLetterView
    {
        message = Texts.Get("WelcomeMessage"), isRead = true,
    });

    /// <summary>
    /// Consumed, so the goods appear as collected, with the claimed mark.
    /// </summary>
    public static PatchNotesLetterView patchNote => Complete("PatchNoteLetterTitle", "lamp", Palette.fern, new PatchNotesLetterView
    {
        contentTitleLocalizeKey = "PatchNoteTitle", contentDescriptionLocalizeKey = "PatchNoteText", goodViews = [GoodExamples.promised[0]],
        isRead = true, rewardsConsumed = true,
    });

    /// <summary>
    /// Read but not consumed: it can be claimed, yet its cards don't get the reveal. The range
    /// needs at least eight promised goods.
    /// </summary>
    public static SeasonRewardsLetterView season => Complete("FinishedSeasonLetterTitle", "season card", Palette.violet, new SeasonRewardsLetterView
    {
        localizedSeasonTitle = "Night Market", goodViews = GoodExamples.promised[..8], isRead = true, badgesCount = new() { secondaryNotificationsCount = 1 },
    });

    public static WinStreakRewardsLetterView winStreak => Complete("FinishedWinStreakLetterTitle", "trophy", Palette.coral, new WinStreakRewardsLetterView
    {
        goodViews = GoodExamples.promised[..3], isRead = true,
    });

    /// <summary>
    /// Changes the letter it is given and returns it as T, so the properties keep their concrete
    /// type.
    /// </summary>
    private static T Complete<T>(string titleKey, string icon, SKColor color, T letter) where T : BaseLetterView
    {
        (letter.key, letter.localizedTitle, letter.receivedUtc) = (titleKey, Texts.Get(titleKey), new DateTime(2026, 5, 14));
        letter.titleView = new() { sprite = Icons.Sprite(icon), color = color.ToColor() };
        return letter;
    }
}
