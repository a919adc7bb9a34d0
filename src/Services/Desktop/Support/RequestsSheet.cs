/*
 * Lets the player write a support request and lists the saved ones. Open takes the details that
 * the game adds, the saved paths and the function that writes a file; it must run before Save,
 * which needs that function. Save joins details and message into one text, puts the new path at
 * the top and refills the list. If writing fails, a note with the error appears above the receipts
 * instead.
 */
using Art.Theme;
using Common.Localization;
using Common.Ui.TextLocalization;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Desktop;

/// <summary>A new request at the left, the saved ones with their receipts at the right.</summary>
[Original("Sheets/RequestsSheet")]
public sealed class RequestsSheet : Sheet, IExample
{
    private const int MaxMessageLength = 1000;
    private const int MessageLines = 4;

    private TextLocalization _added = null!;
    private SceneObject _requests = null!;
    private TextInput _message = null!;
    private ButtonFace _saveButton = null!;
    private (string label, string value)[] _lines = [];
    private List<string> _savedPaths = [];
    /// <summary>
    /// How many paths, counted from the top of the list, are tagged as unread.
    /// </summary>
    private int _newCount;
    private Func<string, string> _save = null!;
    private Action? _onClosed;

    /// <param name="savedPaths">Newest first.</param>
    /// <param name="save">Gives the path of the file that it wrote.</param>
    public void Open(SupportRequest request, List<string> savedPaths, int unreadCount, Func<string, string> save, Action? onClosed = null)
    {
        // The subject and each field become a label with its value; a field with id 5 takes its
        // label from the key "SupportField5".
        _lines = [(Texts.Get("SupportSubject"), request.subject), .. request.fields.Select(field => (Texts.Get($"SupportField{field.id}"), field.value))];
        (_savedPaths, _newCount, _save, _onClosed) = (savedPaths, unreadCount, save, onClosed);
        // The player sees only the labels of what is added; the values go into the file.
        _added.Format(string.Join(", ", _lines.Select(line => line.label)));
        ListRequests();
        _message.Focus();
    }

    public void ShowExample() => Open(
        new SupportRequest("6QZ Crash PublicPlayerId: 5f0c1d7a9b3e4c2d8a6f1e0b7c9d2a41 Name: Marlowe", [(1, "1.0:1"), (5, "English"), (9, "The eight ball rolled off")]),
        ["/home/marlowe/.local/share/Lamplight/support/request-2025-03-14-181502.txt"], 1, text => text);

    protected override Node Build() => Frame(
        1600, "SupportSheetTitle", () => Close(_onClosed),
        Row(
                Column(
                        Text("SupportSheetNew", Heading),
                        Field("SupportSheetMessage", MessageLines).Flex(1, 1).As(out _message),
                        Pattern("SupportSheetAdded", Small, out _added).With<Text>(text => text.wraps = true),
                        Button(Start, "SupportSheetSave").Style(OnClick(Save)).As(out _saveButton))
                    .Spacing(Space.Row).Stretch().Width(900),
                Column(Text("SupportSheetSaved", Heading), ScrollWell(out _requests).Flex(1, 1)).Spacing(Space.Row).Stretch().Width(0).Flex())
            .Spacing(Space.Margin).Stretch().Height(480));

    protected override void OnCreated()
    {
        _message.limit = MaxMessageLength;
        // The button's state doubles as the check in Save, so a blank message can't be saved.
        _message.onValueChanged += text => _saveButton.isOff = string.IsNullOrWhiteSpace(text);
        _saveButton.isOff = true;
    }

    private static Node Note(params Node?[] content) =>
        Column(content).On(new Paper(Corner.Hollow, false), true).Padding(Space.Cards).Spacing(Space.Small).Stretch();

    /// <summary>
    /// Paths are newest first, so with a new count of 2 the receipts at index 0 and 1 get the tag.
    /// </summary>
    private Node Receipt(string path, int index) => Note(
        Row(Text("SupportSheetReceipt", Strong).Flex(), index < _newCount ? Tag(Palette.coral, Text("SupportSheetUnread", SmallNumber)) : null),
        Text("SupportSheetReceiptText", Body),
        Verbatim(path, Body),
        Row(SmallButton(Quiet, "SupportSheetCopy").Style(OnClick(() => engine.device.clipboard = path))).Align(Anchor.Left));

    /// <summary>
    /// The text for an empty list appears only when there is neither a note above nor a saved path.
    /// </summary>
    private void ListRequests(params Node[] above) =>
        Refill(_requests, above.Concat(_savedPaths.Select(Receipt)).DefaultIfEmpty(Text("SupportSheetNone", Body)));

    private void Save()
    {
        if (_saveButton.isOff)
            return;
        try
        {
            // The file gets one "label: value" line for each detail, a blank line and then the
            // message. The writing happens before the insert, so if it throws, the list, the count
            // and the typed message stay as they were and the player can try again.
            _savedPaths.Insert(0, _save(string.Concat(_lines.Select(line => $"{line.label}: {line.value}\n")) + $"\n{_message.text}\n"));
            (_newCount, _message.text) = (_newCount + 1, "");
            // Also removes the note of an earlier failure, since the list is refilled without one.
            ListRequests();
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            ListRequests(Note(Text("SupportSheetFailed", Strong), Verbatim(exception.Message, Body)));
        }
    }
}
