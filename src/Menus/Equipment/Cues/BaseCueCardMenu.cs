using Art.Theme;
using Client.Ui.Equipment;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Rewards.CuesCollectionProgression;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using static Client.Ui.Equipment.EquipmentParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.LobbyClientState;

/// <summary>A dialog about one cue: the cue across its top, below it parameters and charge, and a row of choices.</summary>
public abstract class BaseCueCardMenu<TParameters> : ClosableMenu where TParameters : BaseCueParametersWidget, new()
{
    private const float Width = 1280;

    private CuePreviewCardWidget _cuePreviewCardWidget;
    private TParameters _cueParametersWidget;
    private CueChargePanelWidget _cueChargePanelWidget;
    private CanvasGroup _preview;
    private CanvasGroup _values;
    private TutorialAnchors _parametersTutorialAnchors;

    public IClickRegistrator chargeUpClickRegistrator => _cueChargePanelWidget.chargeUpClickRegistrator;
    public CuePreviewCardWidget cuePreviewCardWidget => _cuePreviewCardWidget;
    public TParameters cueParametersWidget => _cueParametersWidget;
    public CueChargePanelWidget cueChargePanelWidget => _cueChargePanelWidget;
    public TutorialAnchors parametersTutorialAnchors => _parametersTutorialAnchors;

    /// <param name="isTutorial">Only what the tutorial points at answers, and there is no button to close the card.</param>
    protected void ShowCue(Cue cue, RankBonusesView rankBonusesView, bool isTutorial = false)
    {
        _cuePreviewCardWidget.Prepare(cue);
        _cueParametersWidget.Prepare(new(cue, rankBonusesView));
        _cueChargePanelWidget.Prepare(cue, isTutorial);
        _preview.interactable = _values.interactable = !isTutorial;
        SetClosable(!isTutorial);
    }

    protected Node CueDialog(params Node?[] choices) =>
        Dialog(Width,
            New(static () => new CuePreviewCardWidget(Width - 2 * Space.Margin, 260), out _cuePreviewCardWidget).With<CanvasGroup>().As(out _preview),
            Row(New(out _cueParametersWidget).Width(0).Flex().Taught(out _parametersTutorialAnchors), New(out _cueChargePanelWidget).Width(440))
                .Spacing(Space.Cards).Flex().With<CanvasGroup>().As(out _values),
            Choices(choices));

    protected static Node CompareButton() => Button(Quiet, "CueCompare");
}
