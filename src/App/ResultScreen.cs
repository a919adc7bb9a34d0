/*
 * Covers the table with a dark sheet, a headline and a button that offers another match. Build
 * creates the nodes and stores the headline and the button in fields, so Show and isAgainClicked
 * need it to have run. The added clip fades in the shade and the words.
 */
using Art.Theme;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

/// Says who won, over the table as it was left, and offers another match.
internal sealed class ResultScreen : KelvoBehavior
{
    private const int SortOrder = 500;
    private const float ShowingTime = .3f;

    private UiInputClickRegistrator _againClick;
    private Text _title;

    public bool isAgainClicked => _againClick.isClicked;

    public void Show(bool isWon, string opponent)
        => _title.text = isWon
            ? LocalizationContainer.model!.GetText("YouWin")
            : LocalizationContainer.model!.Format("OpponentWins", opponent);

    protected override Node Build()
    {
        // The clip changes only the alpha of this colour, from 0 to .72, so the table stays
        // visible through the shade.
        var night = Palette.night.ToColor();
        return Box(
            Box().Fill().As(out Image shade),
            Column(
                Text("", Display).As(out _title),
                BigButton(Start, "PlayAgain").As(out _againClick))
            .Spacing(Space.Margin).Align(Anchor.Center).Fit().At(Anchor.Center).As(out var words))
        .With<Canvas>(canvas => canvas.sortOrder = SortOrder)
        .With<ClipPlayer>(player => player.Add("Show", ShowingTime)
            .Track(alpha => shade.color = night.WithAlpha(alpha), 0, .72f, ease: Ease.Linear)
            .Track(alpha => words.alpha = alpha, 0, 1, ease: Ease.Linear)
            .Track(way => words.rect.anchoredPosition = new(0, way), -14, 0, ease: Ease.Out));
    }
}
