/*
 * Lays out the sheets around ads: two questions with a no and a yes, and a list of recent
 * callbacks. The question sheets contain just their layout; HouseAds and LocalAdvertisingId show
 * them and store the answer through onAnswered. The list starts without lines and is filled by
 * List once the sheet is shown.
 */
using Art.Theme;
using Orvex;
using static Ui.Templates.Parts;

namespace Desktop;

[Original("Sheets/ConsentSheet")]
public sealed class ConsentSheet : QuestionSheet
{
    protected override Node Build() => Frame(
        Palette.azure, "waiting ad", "ConsentSheetTitle",
        Text("ConsentSheetText", Message),
        Text("ConsentSheetLocal", Body),
        Buttons(Answer(false, Button(Quiet, "ConsentSheetNo")), Answer(true, Button(Other, "ConsentSheetYes"))));
}

[Original("Sheets/TrackingSheet")]
public sealed class TrackingSheet : QuestionSheet
{
    protected override Node Build() => Frame(
        Palette.azure, "compass", "TrackingSheetTitle",
        Text("TrackingSheetText", Message),
        Buttons(Answer(false, Button(Quiet, "TrackingSheetNo")), Answer(true, Button(Other, "TrackingSheetYes"))));
}

[Original("Sheets/AdsDebuggerSheet")]
public sealed class AdsDebuggerSheet : Sheet, IExample
{
    private SceneObject _list = null!;

    /// <summary>
    /// Callbacks keep the order they come in, so the caller decides which is on top. With none, a
    /// single line of text says so instead of leaving the well blank.
    /// </summary>
    public void List(IEnumerable<string> callbacks) =>
        Refill(_list, callbacks.Select(line => Verbatim(line, Strong)).DefaultIfEmpty(Text("AdsDebuggerSheetEmpty", Body)));

    public void ShowExample() => List(["18:02:14  hidden shop", "18:02:13  rewarded shop", "18:02:01  displayed shop", "18:00:01  loaded", "18:00:00  initialized"]);

    protected override Node Build() => Frame(900, "AdsDebuggerSheetTitle", () => Close(), Text("AdsDebuggerSheetText", Body), ScrollWell(out _list).Height(570));
}
