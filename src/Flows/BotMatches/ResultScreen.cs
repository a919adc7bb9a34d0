/*
 * Builds and fills the screen that names the winner of a match. Build creates the tree and stores
 * the parts that change in fields, Show fills them for one participant, and the flow that opened
 * the screen polls isContinueClicked and destroys the screen itself.
 */
using Art.Theme;
using Common.Core.Pool8.UI;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;
using Participant = Common.Core.Pool8Match.Context.Participant;

namespace Client.Scenarios;

/// Says who won, over the table as it was left.
public sealed class ResultScreen : KelvoBehavior
{
    private const int SortOrder = 500;
    private const float AvatarSize = 184;
    private const float ShowingTime = .3f;

    /// <summary>
    /// This field and the three below are assigned in Build through out arguments, so Show needs a
    /// built screen.
    /// </summary>
    private UiInputClickRegistrator _continueClick;
    private Text _title;
    private ProfileAvatarWidget _avatar;
    private SceneObject _rays;

    public bool isContinueClicked => _continueClick.isClicked;

    /// <summary>
    /// The local player gets a fixed text and the rays; an opponent is named by nickname and gets
    /// no rays.
    /// </summary>
    public void Show(Participant winner)
    {
        _title.text = winner.isLocalPlayer
            ? LocalizationContainer.model!.GetText("YouWin")
            : LocalizationContainer.model!.Format("OpponentWins", winner.nickname.value);
        _rays.SetActive(winner.isLocalPlayer);
        _avatar.Prepare(winner.matchPlayer.avatar);
    }

    /// <summary>
    /// Within the .3 seconds of ShowingTime the shade darkens to .72 and the words fade in while
    /// moving from -14 to 0.
    /// </summary>
    protected override Node Build()
    {
        var night = Palette.night.ToColor();
        return Box(
            Box().Fill().As(out Image shade),
            Column(
                Box(Rays(Palette.honey, AvatarSize + 2 * Space.Margin).At(Anchor.Center).As(out _rays), New(out _avatar).Fill()).Size(AvatarSize, AvatarSize),
                Text("", DialogTitle).As(out _title),
                BigButton(Start, "BackToLobby").As(out _continueClick))
            .Padding(2 * Space.Margin, Space.Margin).Spacing(Space.Margin).Align(Anchor.Center).On(new Paper(), true).Fit().At(Anchor.Center)
            .As(out var words))
        .With<Canvas>(canvas => canvas.sortOrder = SortOrder)
        .With<ClipPlayer>(player => player.Add("Show", ShowingTime)
            .Track(alpha => shade.color = night.WithAlpha(alpha), 0, .72f, ease: Ease.Linear)
            .Track(alpha => words.alpha = alpha, 0, 1, ease: Ease.Linear)
            .Track(way => words.rect.anchoredPosition = new(0, way), -14, 0, ease: Ease.Out));
    }
}
