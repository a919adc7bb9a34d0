using Art.Theme;
using Client.Ui.Equipment;
using Client.Ui.Equipment.Assistants;
using Client.Ui.Views.Equipment;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Client.Ui.Equipment.EquipmentParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.AssistantCardInfoMenu;

/// <summary>One assistant: its ability, its energy and the way to its rewards.</summary>
[Original("Prefabs/Menus/AssistantCardInfoMenu")]
public sealed class AssistantCardInfoMenu : ClosableMenu, IMenu<AssistantCardInfoMenu.Context>
{
    private UiInputClickRegistrator _changeClickRegistrator;
    private UiInputClickRegistrator _selectClickRegistrator;
    private UiInputClickRegistrator _rechargeClickRegistrator;
    private AssistantOpenProgressButtonWidget _progressButton;
    private Text _title;
    private Text _abilityText;
    private Text _unlockConditionLabel;
    private Text _rechargePriceText;
    private Text _energyTokensCounterText;
    private Image _assistantIcon;
    private Image _abilityIcon;
    private AssistantEnergyWidget _assistantEnergy;
    private AssistantExperienceWidget _assistantExperience;
    private SceneObject _selectedLabel;

    public IClickRegistrator changeClickRegistrator => _changeClickRegistrator;
    public IClickRegistrator selectClickRegistrator => _selectClickRegistrator;
    public IClickRegistrator rechargeClickRegistrator => _rechargeClickRegistrator;
    public IClickRegistrator assistantOpenProgressClickRegistrator => _progressButton.progressClickRegistrator;
    public AssistantEnergyWidget assistantEnergy => _assistantEnergy;
    public AssistantExperienceWidget assistantExperience => _assistantExperience;
    public SelectAssistantTutorialPositionActualizeSources selectAssistantTutorialPositionActualizeSources { get; private set; }

    public void Prepare(Context context)
    {
        var state = context.assistantView.baseState;
        var owned = state as AssistantView.AvailableState;
        (_title.text, _assistantIcon.sprite) = (state.assistantFullName, state.assistantIcon);
        (_abilityText.text, _abilityIcon.sprite) = (state.abilityText, state.abilityIcon);
        (_energyTokensCounterText.text, _rechargePriceText.text) = ($"{context.energyTokensCount}", $"{state.rechargeTokenPrice}");
        _assistantEnergy.Prepare(state);
        _assistantExperience.Prepare(state);
        _progressButton.Prepare(owned is { hasRewards: true });

        _rechargeClickRegistrator.sceneObject.SetActive(owned is { IsDischarged: true });
        _selectClickRegistrator.sceneObject.SetActive(owned is { isSelected: false } && !context.showChangeButton);
        _selectedLabel.SetActive(owned is { isSelected: true } && !context.showChangeButton);
        _changeClickRegistrator.sceneObject.SetActive(owned is { isSelected: true } && context.showChangeButton);
        _unlockConditionLabel.sceneObject.SetActive(owned == null);
        if (state is AssistantView.UnavailableState locked)
            _unlockConditionLabel.text = WithLock(locked.lockedText);
    }

    public IAsyncOperation PlayRechargeAnimation() => _assistantEnergy.PlayRechargeAnimation();

    public override void ShowExample()
    {
        Prepare(new(EquipmentExamples.assistant, 3));
        base.ShowExample();
    }

    protected override Node Build()
    {
        var dialog = PictureDialog(Rarity.Premium, Box().At(Anchor.Bottom).Size(420, 420).As(out _assistantIcon).Taught(out var introduction),
            Text("", DialogTitle).As(out _title),
            Row(Box().Size(72, 72).As(out _abilityIcon), Text("", Strong).Width(0).Flex().As(out _abilityText))
                .Style(Well).Padding(Space.Row).Spacing(Space.Row).Flex().Taught(out var ability, Anchor.Bottom),
            Row(
                Text("AssistantEnergyTitle", Strong),
                New(static () => new AssistantEnergyWidget(44), out _assistantEnergy).Taught(out var energy),
                Spacer(),
                Amount("token energy", out _energyTokensCounterText, CardNumber)).Spacing(Space.Row).Flex(),
            Row(New(out _assistantExperience).Width(0).Flex().Taught(out var experience), New(out _progressButton)).Spacing(Space.Cards).Flex(),
            Choices(
                Text("", Strong).As(out _unlockConditionLabel),
                Button(Pay, "AssistantRecharge", Amount("token energy", out _rechargePriceText, ButtonNumber)).As(out _rechargeClickRegistrator),
                Button(Receive, "EquipmentSelect").Width(240).As(out _selectClickRegistrator).Taught(out var selectButton, Anchor.Bottom),
                Button(Other, "EquipmentChange").Width(240).As(out _changeClickRegistrator),
                SelectedLabel().As(out _selectedLabel)));
        selectAssistantTutorialPositionActualizeSources = new(introduction, ability, energy, experience, selectButton);
        return dialog;
    }

    public sealed record Context(AssistantView assistantView, int energyTokensCount, bool showChangeButton = false);

    public sealed record SelectAssistantTutorialPositionActualizeSources(
        TutorialAnchors introductionClickStage, TutorialAnchors abilityClickStage, TutorialAnchors energyClickStage,
        TutorialAnchors experienceClickStage, TutorialAnchors selectClickButtonStage);
}

/// <summary>Leads to the rewards, and asks for attention while one waits.</summary>
public sealed class AssistantOpenProgressButtonWidget : KelvoBehavior
{
    private UiInputClickRegistrator _progressClickRegistrator;
    private Text _text;
    private ButtonFace _background;
    private Breathing _attentionEffect;

    public IClickRegistrator progressClickRegistrator => _progressClickRegistrator;

    public void Prepare(bool hasRewards)
    {
        _text.text = Texts.Get(hasRewards ? "AssistantProgressReady" : "AssistantProgress");
        _background.kind = hasRewards ? Receive : Quiet;
        _attentionEffect.enabled = hasRewards;
    }

    protected override Node Build() => Button(Quiet, out _text).As(out _progressClickRegistrator).As(out _background).As(out _attentionEffect);
}
