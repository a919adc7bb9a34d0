/*
 * Lets the player pick a stored profile or type a new name. Ask fills the list and sets the
 * callbacks; a click on a profile, the add button and a submitted field all end in Choose, which
 * closes the sheet and passes on the trimmed name. Cancelling closes it with the other callback.
 */
using Art.Avatars;
using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Desktop;

[Original("Sheets/SignInSheet")]
public sealed class SignInSheet : Sheet, IExample
{
    private const int MaxNameLength = 24;
    private const float RowHeight = 76;
    private const float MaxShownRows = 3.5f;

    private Node _well = null!;
    private SceneObject _profiles = null!;
    private TextInput _name = null!;
    private ButtonFace _add = null!;
    private Action<string>? _onChosen;
    private Action? _onCancelled;

    public void Ask(IReadOnlyCollection<string> names, Action<string>? onChosen = null, Action? onCancelled = null)
    {
        (_onChosen, _onCancelled) = (onChosen, onCancelled);
        Refill(_profiles, names.Select(Profile));
        // Each row brings its height and a gap, and one gap too many is taken off again. Two names
        // give two rows, one gap and two paddings; five names count as 3.5 rows and the rest
        // scrolls. With no names the well is hidden.
        _well.Height(float.Min(names.Count, MaxShownRows) * (RowHeight + Space.Snug) + 2 * Space.Cards - Space.Snug).Active(names.Count > 0);
        if (names.Count == 0)
            _name.Focus();
    }

    public void ShowExample() => Ask(["Marlowe", "Ottoline"]);

    protected override Node Build() => Frame(
        Palette.azure, "key", "SignInSheetTitle",
        Text("SignInSheetText", Body),
        ScrollWell(out _profiles).Flex().As(out _well),
        Field("SignInSheetName").Flex().As(out _name),
        Buttons(
            Button(Quiet, "SheetCancel").Style(Closes, OnClick(() => Close(_onCancelled))),
            Button(Start, "SignInSheetAdd").Style(OnClick(() => Choose(_name.text))).As(out _add)));

    protected override void OnCreated()
    {
        (_name.limit, _add.isOff) = (MaxNameLength, true);
        _name.onValueChanged += name => _add.isOff = string.IsNullOrWhiteSpace(name);
        // Submitting the field doesn't go through the button, so Choose checks for a blank name
        // itself.
        _name.onSubmitted += Choose;
    }

    /// <summary>
    /// The name was typed by a player, so it is shown verbatim, without reading tags in it.
    /// </summary>
    private Node Profile(string name) => Clickable(Row(
            Image(new Sprite(new(56), (canvas, area, _) => Avatars.Draw(canvas, name, area))).Size(56, 56),
            Verbatim(name, Strong).Flex(),
            Sign("next", 28)))
        .On(new Paper(Corner.Hollow, false), true).Padding(Space.Snug, 0, Space.Cards, 0).Spacing(Space.Row).Height(RowHeight)
        .Name(name).Style(OnClick(() => Choose(name)));

    private void Choose(string name)
    {
        if (!string.IsNullOrWhiteSpace(name))
            Close(() => _onChosen?.Invoke(name.Trim()));
    }
}
