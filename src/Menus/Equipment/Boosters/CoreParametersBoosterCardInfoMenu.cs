using Client.Ui.Equipment;
using Client.Ui.Equipment.CoreParametersBoosters;
using Client.Ui.ShopMenu.CoreParametersBoosters;
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Client.Ui.Views.Shop.CoreParametersBoosters;
using Common.DataTypes;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Client.Ui.Equipment.EquipmentParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.CoreParametersBoosterCardInfoMenu;

/// <summary>One booster: to put on, to take off, or to get more of.</summary>
[Original("Prefabs/Menus/CoreParametersBoosterCardInfoMenu")]
public sealed class CoreParametersBoosterCardInfoMenu : ClosableMenu, IMenu<CoreParametersBoosterCardInfoMenu.Context>
{
    /// <summary>The first that applies counts, and the last always does.</summary>
    private static readonly (BoosterAvailableLocation location, string key)[] _boosterAvailableLocationLocalizations =
    [
        (BoosterAvailableLocation.Offer, "BoosterFoundInOffer"),
        (BoosterAvailableLocation.Season, "BoosterFoundInSeason"),
        (BoosterAvailableLocation.Shop, "BoosterFoundInShop"),
        (BoosterAvailableLocation.None, "BoosterFoundNowhere"),
    ];

    private UiInputClickRegistrator _removeClickRegistrator;
    private UiInputClickRegistrator _selectClickRegistrator;
    private UiInputClickRegistrator _getClickRegistrator;
    private UiInputClickRegistrator _changeClickRegistrator;
    private Text _availableLocationLabel;
    private CoreParametersBoosterCardInfoWidget _coreParametersBoosterCardInfoWidget;
    private CoreParametersBoostersBuyPackButtonsWidget _coreParametersBoostersBuyPackButtonsWidget;
    private TutorialAnchors _selectStep;

    public IClickRegistrator removeClickRegistrator => _removeClickRegistrator;
    public IClickRegistrator selectClickRegistrator => _selectClickRegistrator;
    public IClickRegistrator getClickRegistrator => _getClickRegistrator;
    public IClickRegistrator changeClickRegistrator => _changeClickRegistrator;

    /// <summary>Has the anchors of the tutorial's other steps.</summary>
    public CoreParametersBoosterCardInfoWidget card => _coreParametersBoosterCardInfoWidget;
    public TutorialAnchors selectStep => _selectStep;
    public CoreParametersBoostersBuyPackButtonsWidget coreParametersBoostersBuyPackButtonsWidget => _coreParametersBoostersBuyPackButtonsWidget;

    public void Prepare(Context context)
    {
        var (booster, location) = (context.boosterView, context.boosterAvailableLocation);
        _coreParametersBoosterCardInfoWidget.Fill(booster);

        _coreParametersBoostersBuyPackButtonsWidget.Fill(context.packViews ?? []);
        _coreParametersBoostersBuyPackButtonsWidget.sceneObject.SetActive(booster.count == 0 && location == BoosterAvailableLocation.Shop);
        _changeClickRegistrator.sceneObject.SetActive(context.showChangeButton);
        _getClickRegistrator.sceneObject.SetActive(location != BoosterAvailableLocation.None);
        _selectClickRegistrator.sceneObject.SetActive(!booster.isSelected && booster.count > 0);
        _removeClickRegistrator.sceneObject.SetActive(booster.isSelected);

        _availableLocationLabel.sceneObject.SetActive(booster.count == 0);
        _availableLocationLabel.text = Texts.Get(_boosterAvailableLocationLocalizations.First(entry => location.HasFlag(entry.location)).key);
    }

    public override void ShowExample()
    {
        Prepare(new(EquipmentExamples.booster, null, BoosterAvailableLocation.Shop));
        base.ShowExample();
    }

    protected override Node Build() => Dialog(1200,
        New(out _coreParametersBoosterCardInfoWidget),
        Row(
            Text("", Strong).Style(Faint).As(out _availableLocationLabel),
            Spacer(),
            Choices(
                Button(Quiet, "BoosterGet").As(out _getClickRegistrator),
                Button(Quiet, "BoosterRemove").As(out _removeClickRegistrator),
                Button(Other, "EquipmentChange").Width(240).As(out _changeClickRegistrator),
                Button(Receive, "EquipmentSelect").Width(240).As(out _selectClickRegistrator).Taught(out _selectStep, Anchor.Bottom))).Flex(),
        New(out _coreParametersBoostersBuyPackButtonsWidget));

    /// <param name="packViews">None if the shop doesn't sell it.</param>
    public sealed record Context(BoosterView boosterView, BoosterPackView[]? packViews, BoosterAvailableLocation boosterAvailableLocation, bool showChangeButton = false);
}
