/*
 * Builds the cheat console: a column of tabs, a page of buttons for each, a line for the chosen
 * command and a field for its arguments. Prepare fills the first page with commands and the others
 * with keys, and publishes the buttons' registrators paired with what they stand for. Whoever
 * listens to them calls SetActiveTab, SetChosenCommand and ReplaceOrAddArgument in return, then
 * reads inputField when apply is clicked and reports through resultStatusWidget. The menu runs no
 * command itself. Tabs, titles and pages are tied together by index.
 */
using Art.Theme;
using Client.Cheats;
using Client.Ui.Views;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Cheats;

/// <param name="keys">What commands take as arguments, for each tab but the first.</param>
public sealed record CheatsMenuContext(
    IReadOnlyDictionary<CommandType, CommandView> commandViews,
    IReadOnlyDictionary<CheatsMenu.Tab, IEnumerable<CheatsMenuContext.EntityContext>> keys,
    IDynamicDataProvider<string> serverTime)
{
    public sealed record EntityContext(string buttonTitle, string emitValue);
}

/// <summary>It lies over whatever runs, and takes all clicks.</summary>
[Original("Prefabs/Menus/CheatsMenu")]
public sealed class CheatsMenu : BaseMenu, IMenu<CheatsMenuContext>
{
    /// <summary>
    /// One title for each member of Tab, in the same order. The length also decides how many tab
    /// buttons and pages Build makes, so a new tab needs an entry here and in the enum at the same
    /// position.
    /// </summary>
    private static readonly string[] _tabTitles =
        ["Commands", "Boxes", "Slot presets", "Cues", "Assistants", "Emojis", "Phrases", "Episode balls", "Boosters", "Finish reasons"];

    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _applyClickRegistrator;
    private UiInputClickRegistrator _clearClickRegistrator;
    private CheatButtonWidget[] _tabButtons;
    private TabWidget[] _tabs;
    private TextInput _inputField;
    private ResultStatusWidget _resultStatusWidget;
    private Text _chosenCommandText;
    private Text _serverUtcTimeText;
    /// <summary>
    /// Null until Prepare, and in the example as well; OnUpdate then leaves the label alone.
    /// </summary>
    private IDynamicDataProvider<string>? _serverTime;

    /// <summary>
    /// The numeric values serve as indexes into the titles, the tab buttons and the pages, so they
    /// have to run from 0 without gaps.
    /// </summary>
    public enum Tab { Cheats, LootBoxes, SlotPresets, Cues, Assistants, Emojis, Phrases, PveEpisodeBalls, Boosters, MatchFinishReason }

    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator applyClickRegistrator => _applyClickRegistrator;
    public IClickRegistrator clearClickRegistrator => _clearClickRegistrator;
    public TextInput inputField => _inputField;
    public ResultStatusWidget resultStatusWidget => _resultStatusWidget;
    /// <summary>
    /// Pairs by position: the first enum member with the first button, and so on.
    /// </summary>
    public IEnumerable<(Tab tab, IClickRegistrator click)> tabButtons => Enum.GetValues<Tab>().Zip(_tabButtons.Select(button => button.clickRegistrator));
    /// <summary>
    /// Null before Prepare, and replaced by each call of it, so listeners have to read this list
    /// and keyButtons again afterwards.
    /// </summary>
    public IReadOnlyList<(CommandType command, IClickRegistrator click)> commandButtons { get; private set; }
    public IReadOnlyList<(string key, IClickRegistrator click)> keyButtons { get; private set; }

    public void Prepare(CheatsMenuContext context)
    {
        // Removes the command, arguments and result that an earlier showing may have left.
        Clear();
        _resultStatusWidget.Clear();
        // Pairs each command with the button made from its view, which relies on Keys and Values
        // of the dictionary running in the same order.
        commandButtons = [.. context.commandViews.Keys.Zip(_tabs[(int)Tab.Cheats].Fill([.. context.commandViews.Values.Select(view => view.buttonText)]))];
        // Sorted by title before the buttons are made, so that titles and emitted values stay in
        // step. The spread runs the query at once, and with it the filling of the pages.
        keyButtons = [.. context.keys.SelectMany(tab => FillKeys(tab.Key, [.. tab.Value.OrderBy(entry => entry.buttonTitle)]))];
        SetActiveTab(Tab.Cheats);
        _serverTime = context.serverTime;
    }

    public void SetActiveTab(Tab tab)
    {
        // Goes through all tabs, so exactly one page is active and one button marked, whatever was
        // chosen before.
        for (var i = 0; i < _tabs.Length; i++)
        {
            _tabs[i].sceneObject.SetActive(i == (int)tab);
            _tabButtons[i].Fill(_tabTitles[i], isChosen: i == (int)tab);
        }
    }

    /// <summary>The first argument is selected, for typing or a key button to replace.</summary>
    public void SetChosenCommand(CommandView command)
    {
        _chosenCommandText.text = command.title;
        // For the defaults "0", "0" the field reads "0 0" with the first character selected.
        // Without defaults the field is empty and the selection has no length.
        SetArguments(string.Join(' ', command.defaultParameters), selectionEnd: command.defaultParameters.FirstOrDefault()?.Length ?? 0);
    }

    /// <summary>
    /// With a selection the argument takes its place, and without one it goes to the end, wherever
    /// the cursor stands. From a selected "0", the key "7" gives "7"; the selection is then empty,
    /// so the key "12" gives "7 12".
    /// </summary>
    public void ReplaceOrAddArgument(string argument)
    {
        var (text, (start, end)) = (_inputField.text, _inputField.selection);
        // A separating blank is needed just when there is text that doesn't end in one.
        var blank = text == "" || text.EndsWith(' ') ? "" : " ";
        SetArguments(start == end ? text + blank + argument : text[..start] + argument + text[end..], selectionEnd: 0);
    }

    public void Clear() => _chosenCommandText.text = _inputField.text = "";

    public override void ShowExample()
    {
        var command = new CommandView("Set club points", "Set club [clubIndex] points [points]", ["0", "0"]);
        // Gives every command type the same view, so the first page shows as many buttons as there
        // are commands. The other pages get no keys.
        Prepare(new(Enum.GetValues<CommandType>().ToDictionary(type => type, _ => command), new Dictionary<Tab, IEnumerable<CheatsMenuContext.EntityContext>>(), null!));
        SetChosenCommand(command);
        _resultStatusWidget.ShowFailed("That club is locked");
        base.ShowExample();
    }

    /// <summary>
    /// Submitting the field counts as a click on apply, so listeners need to handle just that one
    /// registrator.
    /// </summary>
    protected override void OnCreated() => _inputField.onSubmitted += _ => _applyClickRegistrator.Click();

    protected override void OnUpdate()
    {
        if (_serverTime != null)
            _serverUtcTimeText.text = $"Server time utc: {_serverTime.value}";
    }

    protected override Node Build() => FadingOverlay(Veil(), Column(
                Row(Text("CheatsTitle", Title).Flex(), Text("", Small).As(out _serverUtcTimeText)).Padding(0, 0, Space.Margin, 0),
                Row(
                    Column(Many(_tabTitles.Length, out _tabButtons)).Stretch().Spacing(Space.Small).Align(Anchor.Top).Width(250),
                    Stack(Many(_tabTitles.Length, out _tabs)).Stretch().Width(0).Flex()).Stretch().Spacing(Space.Cards).Height(0).Flex(1, 1),
                Row(Text("", PosterHeading).As(out _chosenCommandText), New(out _resultStatusWidget).Width(0).Flex()).Spacing(Space.Cards).Height(72),
                Row(
                    Field("CheatsArguments").Flex().As(out _inputField),
                    Button(Quiet, "CheatsClear").Width(200).As(out _clearClickRegistrator),
                    Button(Start, "CheatsApply").Width(280).As(out _applyClickRegistrator)).Spacing(Space.Row),
                RoundButton(Other, "close").Style(Closes).At(Anchor.TopRight, 28, 28).As(out _closeClickRegistrator))
            .On(new Paper(), true).Padding(Space.Margin, Space.Padding).Spacing(Space.Snug).Stretch().Size(1780, 960).At(Anchor.Center));

    /// <summary>
    /// Zips the emitted values with the buttons made from the titles of the same array, so entry i
    /// belongs to button i.
    /// </summary>
    private IEnumerable<(string, IClickRegistrator)> FillKeys(Tab tab, CheatsMenuContext.EntityContext[] entries) =>
        entries.Select(entry => entry.emitValue).Zip(_tabs[(int)tab].Fill([.. entries.Select(entry => entry.buttonTitle)]));

    private void SetArguments(string text, int selectionEnd)
    {
        // The text comes first because the selection's positions refer to the new text, and the
        // focus last so that typing can go on at once.
        _inputField.text = text;
        _inputField.selection = (0, selectionEnd);
        _inputField.Focus();
    }
}
