using Art.Theme;
using Common.Core.Pve.Rules;
using Common.Ui.Buttons;
using Common.Ui.Dropdown;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pve.UI;

using Dropdown = global::Common.Ui.Dropdown.Dropdown;

/// <summary>Cheats within a level.</summary>
[Original("Prefabs/Menus/Pve/Match/DevelopersMenu")]
public sealed class DevelopersMenu : BaseMenu, IMenu<DevelopersMenu.Context>
{
    private const int DefaultAddAttempts = 1;
    private const int DefaultFreezeAmount = 1;
    private const float Width = 1100;
    private const float InputWidth = 420;

    private readonly Dictionary<CallingInputRequest, Switch> _callingSwitches = [];
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _winClickRegistrator;
    private UiInputClickRegistrator _addAtttemptsClickRegistrator;
    private UiInputClickRegistrator _saveCueBallResetPointClickRegistrator;
    private UiInputClickRegistrator _saveInitialBallsClickRegistrator;
    private UiInputClickRegistrator _saveSpawnBallPositionsClickRegistrator;
    private UiInputClickRegistrator _saveLevelKeyClickRegistrator;
    private UiInputClickRegistrator _duplicateConfigsClickRegistrator;
    private SceneObject _savesGo;
    private Switch _dragBallsSwitch;
    private TextInput _levelKeyInput;
    private TextInput _addAttemptsInput;
    private TextInput _freezeAmountInput;
    private Dropdown _buffedPocketDropdown;
    private Dropdown _addBallDropdown;
    private int _freezeAmountLimit;

    public IUiInputClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IUiInputClickRegistrator winClickRegistrator => _winClickRegistrator;
    public IUiInputClickRegistrator addAtttemptsClickRegistrator => _addAtttemptsClickRegistrator;
    public IUiInputClickRegistrator saveCueBallResetPointClickRegistrator => _saveCueBallResetPointClickRegistrator;
    public IUiInputClickRegistrator saveInitialBallsClickRegistrator => _saveInitialBallsClickRegistrator;
    public IUiInputClickRegistrator saveSpawnBallPositionsClickRegistrator => _saveSpawnBallPositionsClickRegistrator;
    public IUiInputClickRegistrator saveLevelKeyClickRegistrator => _saveLevelKeyClickRegistrator;
    public IUiInputClickRegistrator duplicateConfigsClickRegistrator => _duplicateConfigsClickRegistrator;
    public string inputLevelKey => _levelKeyInput.text;
    public IUiInputClickRegistrator dragBallsClickRegistrator => GetClick(_dragBallsSwitch);
    public Dictionary<CallingInputRequest, IUiInputClickRegistrator> callingClickRegistrators
        => _callingSwitches.ToDictionary(row => row.Key, row => GetClick(row.Value));
    public IDropdownResultProvider buffedPocketDropdown => _buffedPocketDropdown;
    public IDropdownResultProvider addBallDropdown => _addBallDropdown;

    public void Prepare(Context context)
    {
        _levelKeyInput.text = context.levelKey;
        _savesGo.SetActive(engine.isEditor);
        _buffedPocketDropdown.SetOption(context.buffedPocketOptions);
        _addBallDropdown.SetOption(context.ballTargetTypes);
        _freezeAmountLimit = context.freezeAmountLimit;
        _addAttemptsInput.text = $"{DefaultAddAttempts}";
        GetFreezeAmount();
    }

    public void Refresh(bool isDragBallsActive, CallingInputRequest callingInputRequest)
    {
        _dragBallsSwitch.isOn = isDragBallsActive;
        foreach (var (request, toggle) in _callingSwitches)
            toggle.isOn = request == callingInputRequest;
    }

    public int GetAddAttempts() => Read(_addAttemptsInput, 1, int.MaxValue, DefaultAddAttempts);

    public int GetFreezeAmount() => Read(_freezeAmountInput, 0, _freezeAmountLimit, DefaultFreezeAmount);

    public override void ShowExample()
    {
        Prepare(new Context("level12", ["AddAttempt"], ["red"], 3));
        base.ShowExample();
    }

    protected override void OnCreated() => _freezeAmountInput.onEnded += _ => Read(_freezeAmountInput, 0, _freezeAmountLimit, 0);

    // The lists of the dropdowns open over the rows below them, so these come last.
    protected override Node Build() => Dialog(Width, out _closeClickRegistrator, out UiInputClickRegistrator _,
        Row(Field("").Width(InputWidth).As(out _levelKeyInput), Button(Receive, "LevelCheatWin").As(out _winClickRegistrator)).Spacing(Space.Margin),
        Column(
                Row(Save("Save level key", out _saveLevelKeyClickRegistrator), Save("Duplicate configs", out _duplicateConfigsClickRegistrator))
                    .Spacing(Space.Cards),
                Row(Save("Save initial balls", out _saveInitialBallsClickRegistrator), Save("Save reset point", out _saveCueBallResetPointClickRegistrator),
                    Save("Save spawn positions", out _saveSpawnBallPositionsClickRegistrator)).Spacing(Space.Cards))
            .Align(Anchor.Left).Spacing(Space.Row).As(out _savesGo),
        Box(
            Line(5, Button(Other, "LevelCheatAddAttempts").As(out _addAtttemptsClickRegistrator), Spacer(), Field("").Width(InputWidth).As(out _addAttemptsInput)),
            Line(6, Switch().As(out _dragBallsSwitch), Text("LevelCheatDragBalls", Strong)),
            Calling(4, CallingInputRequest.CallingSwitchClosedPocket),
            Calling(3, CallingInputRequest.CallingRemoveBall),
            Calling(2, CallingInputRequest.CallingFrozenBall, Field("").Width(InputWidth).As(out _freezeAmountInput)),
            Calling(1, CallingInputRequest.CallingAddBall, New(out _addBallDropdown)),
            Calling(0, CallingInputRequest.CallingSwitchBuffedPocket, New(out _buffedPocketDropdown))).Height(7 * 88).Flex());

    private Node Calling(int line, CallingInputRequest request, Node? choice = null)
    {
        var row = Line(line, Switch().As(out Switch toggle), Text($"LevelCheat{request}", Strong), Spacer(), choice);
        _callingSwitches[request] = toggle;
        return row;
    }

    /// <summary>Players never see these, so their words are not translated.</summary>
    private static Node Save(string name, out UiInputClickRegistrator click)
    {
        var button = SmallButton(Other, out Text label).As(out click);
        label.text = name;
        return button;
    }

    private static Node Line(int line, params Node?[] content)
        => Row(content).Align(Anchor.Left).Spacing(Space.Cards).At(Anchor.TopLeft, 0, -88 * line).Size(Width - 2 * Space.Margin, 72);

    private static IUiInputClickRegistrator GetClick(Switch toggle) => toggle.GetComponent<UiInputClickRegistrator>()!;

    /// <summary>The field then shows what was understood.</summary>
    private static int Read(TextInput input, int least, int most, int fallback)
    {
        var value = int.TryParse(input.text, out var written) ? Math.Clamp(written, least, most) : fallback;
        input.text = $"{value}";
        return value;
    }

    public sealed record Context(string levelKey, string[] buffedPocketOptions, string[] ballTargetTypes, int freezeAmountLimit);
}
