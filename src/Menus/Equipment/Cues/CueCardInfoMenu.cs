using System.Collections;
using Client.StaticContainers;
using Client.Ui.Equipment;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Rewards.CuesCollectionProgression;
using Common.Ui.Buttons;
using Common.Ui.Widgets.Prices;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Ui.GraphicColorModifier;
using QuarnMobile.Ui.MenuSystem;
using TextFormatting;
using static Client.Ui.Equipment.EquipmentParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.LobbyClientState;

/// <summary>All about one cue of the collection, and all that can be done with it.</summary>
[Original("Prefabs/Menus/CueCardInfoMenu")]
public sealed class CueCardInfoMenu : BaseCueCardMenu<CueParametersWidget>, IMenu<CueCardInfoMenu.Context>
{
    private const float CueUpgradeDelay = .6f;

    private readonly AwaitedAnimation _upgradeAnimationOperation = new("Operation is already running", "Upgrade animation operation not finished yet");
    private UiInputClickRegistrator _upgradeClickRegistrator;
    private UiInputClickRegistrator _selectClickRegistrator;
    private UiInputClickRegistrator _changeClickRegistrator;
    private UiInputClickRegistrator _compareWithSelectedInDeckClickRegistrator;
    private UiInputClickRegistrator _cueOfferClickRegistrator;
    private SoftCurrencyPriceWidget _upgradeSoftCurrencyPriceWidget;
    private GraphicColorModifier _upgradeButtonGraphicColorModifier;
    private GraphicColorModifier _compareButtonGraphicColorModifier;
    private SceneObject _selectedLabel;
    private SceneObject _cuesCollectionBonusGo;
    private Text _cuesCollectionBonusValueText;
    private CueDropInfoWidget _cueDropInfoWidget;
    private CuePromotionWidget _cuePromotionWidget;
    private TutorialAnchors _upgradeButtonTutorialAnchors;
    private TutorialAnchors _selectButtonTutorialAnchors;

    public IClickRegistrator upgradeClickRegistrator => _upgradeClickRegistrator;
    public IClickRegistrator selectClickRegistrator => _selectClickRegistrator;
    public IClickRegistrator changeClickRegistrator => _changeClickRegistrator;
    public IClickRegistrator compareWithSelectedInDeckClickRegistrator => _compareWithSelectedInDeckClickRegistrator;
    public IClickRegistrator cueOfferClickRegistrator => _cueOfferClickRegistrator;
    public Transform upgradeButtonTransform => _upgradeClickRegistrator.transform;
    public TutorialAnchors upgradeButtonTutorialAnchors => _upgradeButtonTutorialAnchors;
    public TutorialAnchors selectButtonTutorialAnchors => _selectButtonTutorialAnchors;

    public void Prepare(Context context)
    {
        var cue = context.cue;
        ShowCue(cue, context.rankBonusesView, context.needRefreshTutorial);
        cueParametersWidget.rows[0].ShowTutorialMarkers(context.needRefreshTutorial && cue.isReadyToUpgrade);

        _upgradeClickRegistrator.sceneObject.SetActive(cue.isReadyToUpgrade);
        _upgradeButtonGraphicColorModifier.SetValue(0);
        _upgradeSoftCurrencyPriceWidget.SetPriceWithFormat(new() { amount = cue.nextLevelUpgradeCost });
        _cuesCollectionBonusGo.SetActive(cue.isReadyToUpgrade);
        _cuesCollectionBonusValueText.text = NumberHelpers.FormatWithSign(cue.cuesCollectionUpgradeBonus, TextFormatting.Sign.Plus, Position.Prefix);

        _selectClickRegistrator.sceneObject.SetActive(cue.isOwned && !cue.isSelected && !context.showChangeButton);
        _selectedLabel.SetActive(cue.isSelected && !context.showChangeButton);
        _changeClickRegistrator.sceneObject.SetActive(cue.isSelected && context.showChangeButton);
        _compareButtonGraphicColorModifier.SetValue(cue.isSelected ? 1 : 0);

        _cueDropInfoWidget.Prepare(cue, cue.promotion != null);
        _cuePromotionWidget.Prepare(cue.promotion);
        _cueOfferClickRegistrator.sceneObject.SetActive(cue.promotion != null);
    }

    /// <summary>Plays on the card as it was before the upgrade; fill it anew afterwards.</summary>
    public IAsyncOperation PlayCueUpgradeAnimation(Cue startCue) => _upgradeAnimationOperation.Start(this, UpgradeProcess(startCue));

    public IAsyncOperation PlayRechargeCueAnimation(Cue.ConsumableCharge charge) => cueChargePanelWidget.PlayRechargeCueAnimation(charge);

    public override void ShowExample()
    {
        Prepare(new(EquipmentExamples.cue, new() { force = 4, spin = 4 }));
        base.ShowExample();
    }

    protected override void OnDisabled() => _upgradeAnimationOperation.Interrupt();

    protected override Node Build() => CueDialog(
        CompareButton().As(out _compareWithSelectedInDeckClickRegistrator).As(out _compareButtonGraphicColorModifier),
        Spacer(),
        New(out _cueDropInfoWidget),
        New(out _cuePromotionWidget),
        Button(Start, "CueOffer").As(out _cueOfferClickRegistrator),
        Column(Text("ProfileCues", Strong).Style(Faint), Amount("cue", out _cuesCollectionBonusValueText, RowNumber)).As(out _cuesCollectionBonusGo),
        Button(Pay, "CueUpgrade", New(out _upgradeSoftCurrencyPriceWidget))
            .As(out _upgradeClickRegistrator).As(out _upgradeButtonGraphicColorModifier).Taught(out _upgradeButtonTutorialAnchors),
        Button(Receive, "EquipmentSelect").Width(240).As(out _selectClickRegistrator).Taught(out _selectButtonTutorialAnchors),
        Button(Other, "EquipmentChange").Width(240).As(out _changeClickRegistrator),
        SelectedLabel().As(out _selectedLabel));

    private IEnumerator UpgradeProcess(Cue startCue)
    {
        var experience = cuePreviewCardWidget.cueExperienceWidget;
        _upgradeButtonGraphicColorModifier.SetValue(1);
        SoundsConfigContainer.Play(static sounds => sounds.unlockUpgradeCue);
        cuePreviewCardWidget.Celebrate();
        yield return experience.CardsSpendAnimation(new(startCue), CueUpgradeDelay);
        yield return cueParametersWidget.UpgradeAnimationProcess();
        yield return experience.UpgradeProgressBarAnimationProcess();
    }

    /// <param name="showChangeButton">For the deck's own cue: the way to the collection, in place of the choice of this one.</param>
    /// <param name="needRefreshTutorial">The tutorial marks the bar of the force, and leaves nothing to do but what it points at.</param>
    public sealed record Context(Cue cue, RankBonusesView rankBonusesView, bool showChangeButton = false, bool needRefreshTutorial = false);
}
