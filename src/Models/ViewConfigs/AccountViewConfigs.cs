using Orvex;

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

namespace Client.ViewConfigs.NicknameValidation
{
    public sealed record NicknameValidationConfig(int maxNameLength, string availableNameSymbols, string[] forbiddenRegexPatterns);
}

namespace Client.ViewConfigs.Mail
{
    using Ui.Views.Mail.Letters;

    public sealed record TitleSetup(Sprite sprite, Color color);

    public sealed class MailConfig(TitleSetup empty, TitleSetup finishedSeason, TitleSetup finishedWinStreak, TitleSetup goodAccrual, TitleSetup patchNotes)
    {
        public TitleView GetEmptyTitleView() => View(empty);

        public TitleView GetFinishedSeasonTitleView() => View(finishedSeason);

        public TitleView GetFinishedWinStreakTitleView() => View(finishedWinStreak);

        public TitleView GetGoodAccrualTitleView() => View(goodAccrual);

        public TitleView GetPatchNotesTitleView() => View(patchNotes);

        private static TitleView View(TitleSetup setup) => new() { sprite = setup.sprite, color = setup.color };
    }
}

namespace Client.ViewConfigs.PatchNoteConfig
{
    public sealed record PatchNotesViewConfig(int version, string letterTitleLocalizeKey, string contentTitleLocalizeKey, string contentDescriptionLocalizeKey);
}
