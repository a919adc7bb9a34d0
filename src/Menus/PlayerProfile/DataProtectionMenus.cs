using Common.Core.UI.Settings;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using QuarnMobile.Ui.Widgets.HyperlinkWidget;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.PlayerProfile;

[Original("Prefabs/Menus/DataProtectionMenu")]
public sealed class DataProtectionMenu : ClosableMenu, IMenu<DataProtectionMenu.Context>
{
    private SceneObject _showConsentFlowButtonContainer;
    private ButtonOptionWidget _consentOption;
    private ButtonOptionWidget _deleteOption;
    private TextLocalization _agreementsText;
    private HyperlinkWidget _privacyHyperlinkWidget;

    public IClickRegistrator showConsentFlowButtonClickRegistrator => _consentOption.clickRegistrator;
    public IClickRegistrator playerProfileAnonymizationClickRegistrator => _deleteOption.clickRegistrator;
    public HyperlinkWidget privacyHyperlinkWidget => _privacyHyperlinkWidget;

    public void Prepare(Context context)
    {
        _agreementsText.Format(context.eulaAgreementUrl, context.privacyPolicyUrl);
        _showConsentFlowButtonContainer.SetActive(context.needShowConsentFlowButton);
    }

    public override void ShowExample()
    {
        Prepare(new Context("licence", "privacy", needShowConsentFlowButton: true));
        base.ShowExample();
    }

    protected override Node Build() => Dialog(
        Text("SettingsDataProtection", DialogTitle),
        Pattern("DataProtectionAgreements", Message, out _agreementsText).As(out _privacyHyperlinkWidget),
        New(static () => new ButtonOptionWidget("DataProtectionConsent", "DataProtectionConsentChange") { icon = "video" }, out _consentOption).Flex()
            .As(out _showConsentFlowButtonContainer),
        New(static () => new ButtonOptionWidget("DataProtectionDelete", "DeleteProfile", Danger) { icon = "barred ball" }, out _deleteOption).Flex());

    public sealed record Context(string eulaAgreementUrl, string privacyPolicyUrl, bool needShowConsentFlowButton);
}

/// <summary>The first step of deleting a profile: its name must be typed.</summary>
[Original("Prefabs/Menus/PlayerProfileAnonymizationVerifyMenu")]
public sealed class PlayerProfileAnonymizationVerifyMenu : BaseMenu, IMenu<PlayerProfileAnonymizationVerifyMenu.Context>
{
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _cancelClickRegistrator;
    private UiInputClickRegistrator _verifyClickRegistrator;
    private ButtonFace _verifyButton;
    private TextLocalization _instructionText;
    private TextInput _verifyNicknameInput;

    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator cancelClickRegistrator => _cancelClickRegistrator;
    public IClickRegistrator verifyClickRegistrator => _verifyClickRegistrator;
    public string nicknameInputValue => _verifyNicknameInput.text;

    public void Prepare(Context context)
    {
        _instructionText.Format(context.nickname);
        _verifyNicknameInput.text = "";
        _verifyNicknameInput.Focus();
        LockVerifyButton(true);
    }

    public void LockVerifyButton(bool isLocked) => _verifyButton.isOff = isLocked;

    public override void ShowExample()
    {
        Prepare(new Context("Marlowe"));
        base.ShowExample();
    }

    protected override Node Build() => Dialog(out _closeClickRegistrator, out UiInputClickRegistrator _,
        Text("DeleteVerifyTitle", DialogTitle),
        Pattern("DeleteVerifyText", Message, out _instructionText),
        Field("DeleteVerifyPlaceholder").Flex().As(out _verifyNicknameInput),
        Buttons(
            Button(Quiet, "DeleteCancel").As(out _cancelClickRegistrator),
            Button(Danger, "DeleteVerify").As(out _verifyClickRegistrator).As(out _verifyButton)));

    public sealed record Context(string nickname);
}

[Original("Prefabs/Menus/PlayerProfileAnonymizationConfirmMenu")]
public sealed class PlayerProfileAnonymizationConfirmMenu : BaseMenu, IMenu
{
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _cancelClickRegistrator;
    private UiInputClickRegistrator _confirmClickRegistrator;

    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator cancelClickRegistrator => _cancelClickRegistrator;
    public IClickRegistrator confirmClickRegistrator => _confirmClickRegistrator;

    public void Prepare()
    {
    }

    protected override Node Build() => Dialog(out _closeClickRegistrator, out UiInputClickRegistrator _,
        Text("DeleteConfirmTitle", DialogTitle),
        Text("DeleteConfirmText", Message),
        Buttons(Button(Quiet, "DeleteCancel").As(out _cancelClickRegistrator), Button(Danger, "DeleteConfirm").As(out _confirmClickRegistrator)));
}
