using Art.Icons;
using Art.Theme;
using SkiaSharp;
using Ui.Templates;

namespace Client.ViewConfigs
{
    public sealed record UrlsConfig(string facebook);
}

namespace Client.ViewConfigs.BanReason
{
    using Reason = global::Common.DataTypes.BanReason;

    public sealed record ReasonLocalization(Reason reason, string localizationKey);

    public sealed class BanReasonConfig
    {
        public ReasonLocalization[] reasonLocalizations { get; } = [.. Enum.GetValues<Reason>().Select(reason => new ReasonLocalization(reason, $"BanReason{reason}"))];

        public string GetLocalizatedReason(Reason reason) => reasonLocalizations.First(entry => entry.reason == reason).localizationKey;
    }
}

namespace Client.ViewConfigs.Notifications
{
    /// <summary>When reminders keep quiet; the two delays are hours.</summary>
    public sealed record NotificationsConfig(int fromDayStartMinDelay, int beforeDayEndMinDelay, int minIntervalInMinutes);

    public sealed class ConfigModel(NotificationsConfig notificationsConfig)
    {
        public TimeSpan GetBeforeDayEndMinDelay() => TimeSpan.FromHours(notificationsConfig.beforeDayEndMinDelay);

        public TimeSpan GetFromDayStartMinDelay() => TimeSpan.FromHours(notificationsConfig.fromDayStartMinDelay);

        public TimeSpan GetMinIntervalBetweenNotifications() => TimeSpan.FromMinutes(notificationsConfig.minIntervalInMinutes);
    }
}

namespace Client.ViewConfigs.Mail
{
    using Ui.Views.Mail.Letters;

    public sealed class MailConfig
    {
        public TitleView GetEmptyTitleView() => View("mail", Palette.petrol);

        public TitleView GetFinishedSeasonTitleView() => View("season card", Palette.violet);

        public TitleView GetFinishedWinStreakTitleView() => View("trophy", Palette.coral);

        public TitleView GetGoodAccrualTitleView() => View("gift", Palette.azure);

        public TitleView GetPatchNotesTitleView() => View("lamp", Palette.fern);

        private static TitleView View(string icon, SKColor color) => new() { sprite = Icons.Sprite(icon), color = color.ToColor() };
    }
}

namespace Client.ViewConfigs.PatchNoteConfig
{
    public sealed record PatchNotesViewConfig(string letterTitleLocalizeKey, string contentTitleLocalizeKey, string contentDescriptionLocalizeKey);
}
