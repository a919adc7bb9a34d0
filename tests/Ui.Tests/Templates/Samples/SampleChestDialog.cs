/*
 * Shows a dialog about a chest and reports the player's choice through click registrators. Build
 * hands the registrators and the time text out into the fields, the two flags read the
 * registrators, and Prepare writes the time. The fields are null until Build has run, so it must
 * come before Prepare and before either flag is read.
 */
using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Ui.Tests.Templates.Samples;

/// <summary>A dialog about a thing.</summary>
public sealed class SampleChestDialog : BaseMenu, IMenu
{
    private UiInputClickRegistrator _closeClick = null!;
    private UiInputClickRegistrator _backgroundClick = null!;
    private UiInputClickRegistrator _unlockClick = null!;
    private UiInputClickRegistrator _openClick = null!;
    private Text _timeText = null!;

    public bool isClosed => _closeClick.isClicked || _backgroundClick.isClicked;
    /// <summary>
    /// Both ways of opening count as acceptance, so a caller can't tell from this flag which button
    /// was clicked.
    /// </summary>
    public bool isAccepted => _unlockClick.isClicked || _openClick.isClicked;

    public void Prepare() => _timeText.text = "3h 20m";

    public override void ShowExample()
    {
        // The time is filled in before the base class shows its example.
        Prepare();
        base.ShowExample();
    }

    /// <summary>
    /// Timer stands inside the "Unlock" button, so that is where the time from Prepare appears.
    /// </summary>
    protected override Node Build() =>
        PictureDialog(Rarity.Rare, Icon("chest azure", 330), out _closeClick, out _backgroundClick,
            Column(Text("Harbour Hall", Body), Text("Azure Chest", DialogTitle)).Align(Anchor.Left),
            Text("Always inside", Strong),
            Row(Content("coin", "480"), Content("gem", "12"), Content("cue", "×14"), Content("box coral", "×3")).Spacing(Space.Row).Flex(),
            Row(Icon("shield silver", 56), Text("Silver League", Strong), Spacer(), Text("+10%", RowNumber))
                .Style(Well).Padding(Space.Row, 0).Spacing(Space.Row).Height(76).Flex(),
            Parts.Buttons(
                BigButton(Start, "Unlock", Timer(out _timeText)).As(out _unlockClick),
                BigButton(Pay, "Open now", Amount("gem", "45", ButtonNumber)).As(out _openClick)));

    private static Node Content(string icon, string amount)
        => Column(Icon(icon, 76), Text(amount, RowNumber)).Style(Well).Padding(Space.Row).Flex();
}
