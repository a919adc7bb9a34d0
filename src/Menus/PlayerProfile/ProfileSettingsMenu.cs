using Art.Theme;
using Client.Ui.Views.Badges;
using Common.Core.UI.Settings;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.PlayerProfile;

[Original("Prefabs/Menus/ProfileSettingsMenu")]
public sealed class ProfileSettingsMenu : ClosableMenu, IMenu<ProfileSettingsMenu.Context>
{
    private AccountOptionsWidget _accountOptionsWidget;
    private GameOptionsWidget _gameOptionsWidget;

    public AccountOptionsWidget accountOptionsWidget => _accountOptionsWidget;
    public GameOptionsWidget gameOptionsWidget => _gameOptionsWidget;

    public void Prepare(Context context)
    {
        _accountOptionsWidget.Prepare(context.accountOptionsWidgetContext);
        _gameOptionsWidget.Prepare(context.gameOptionsWidgetContext);
    }

    public override void ShowExample()
    {
        Prepare(new Context(
            new($"1.0.0(1)\u2003{Texts.Get("SettingsDataProtection")}", "English", new() { primaryNotificationsCount = 1 }),
            new() { musicOn = true, aimWheelOn = true, tableControlSensitivityIndex = 1 }));
        base.ShowExample();
    }

    protected override Node Build() => Dialog(1720,
        Text("SettingsTitle", DialogTitle),
        Row(
            New(out _gameOptionsWidget).Spacing(Space.Cards).Width(0).Flex(),
            Box().Style(Well).Width(Space.Tiny),
            New(out _accountOptionsWidget).Width(720)).Stretch().Spacing(Space.Margin).Flex());

    public sealed record Context(AccountOptionsWidget.Context accountOptionsWidgetContext, GameOptionsWidget.Context gameOptionsWidgetContext);
}

public sealed class AccountOptionsWidget : KelvoBehavior
{
    private ButtonOptionWidget _dataProtectionOptionWidget;
    private ButtonOptionWidget _faqOptionWidget;
    private ButtonOptionWidget _supportOptionWidget;
    private ButtonWithTextOptionWidget _languageOptionWidget;
    private ButtonOptionWidget _followUsOptionWidget;
    private CounterBadgeWidget _supportCounterBadgeWidget;

    public IClickRegistrator dataProtectionOptionClickRegistrator => _dataProtectionOptionWidget.clickRegistrator;
    public IClickRegistrator faqOptionClickRegistrator => _faqOptionWidget.clickRegistrator;
    public IClickRegistrator supportOptionClickRegistrator => _supportOptionWidget.clickRegistrator;
    public IClickRegistrator languageOptionClickRegistrator => _languageOptionWidget.clickRegistrator;
    public IClickRegistrator followUsOptionClickRegistrator => _followUsOptionWidget.clickRegistrator;

    public void Prepare(Context context)
    {
        _dataProtectionOptionWidget.SetLabelText(context.dataProtectionOptionLabelText);
        _languageOptionWidget.SetButtonText(context.currentLanguage);
        _supportCounterBadgeWidget.SetBadge(context.supportBadgesCount);
    }

    protected override Node Build() => Column(
            New(static () => new ButtonWithTextOptionWidget("SettingsLanguage") { icon = "globe" }, out _languageOptionWidget),
            New(static () => new ButtonOptionWidget("SettingsFaq", "SettingsRead") { icon = "book" }, out _faqOptionWidget),
            New(static () => new ButtonOptionWidget("SettingsSupport", "SettingsWrite") { icon = "mail" }, out _supportOptionWidget)
                .Add(New(out _supportCounterBadgeWidget)),
            New(static () => new ButtonOptionWidget("SettingsFollowUs", "SettingsVisit") { icon = "heart" }, out _followUsOptionWidget),
            New(static () => new ButtonOptionWidget("SettingsDataProtection", "SettingsOpen") { icon = "shield" }, out _dataProtectionOptionWidget))
        .Stretch().Spacing(Space.Cards);

    public sealed record Context(string dataProtectionOptionLabelText, string currentLanguage, BadgesCount supportBadgesCount);
}
