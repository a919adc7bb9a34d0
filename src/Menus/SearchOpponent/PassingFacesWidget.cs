/*
 * Slides avatar pictures through a round window in a loop, in a card of the same height as a real
 * participant's. A linear clip runs a number from 0 to the count of faces, and Show turns that
 * number into the pictures and positions of two images.
 */
using Art.Theme;
using Common.View.Configs;
using Orvex;
using Ui.Templates;
using static Client.Ui.MatchShows.MatchShowParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.SearchOpponent;

/// <summary>The place of an opponent who is not found yet: faces pass by in it.</summary>
public sealed class PassingFacesWidget : KelvoBehavior
{
    private const float Size = ParticipantCardWidget.PortraitSize;
    private const float SecondsForAFace = .3f;

    private readonly Sprite[] _faces = new AvatarsConfig().metaAvatars;
    private Image _leaving;
    private Image _coming;

    protected override Node Build() => PlayerCard(false,
            Row(Box(Box().At(Anchor.Center).Size(Size, Size).As(out _leaving), Box().At(Anchor.Center).Size(Size, Size).As(out _coming))
                .Size(Size, Size).Rounded(Size / 2)),
            Text("SearchLooking", Heading).Style(Centered))
        .Spacing(Space.Margin).Height(ParticipantCardWidget.Height)
        .With<ClipPlayer>(player => player.Add("pass", _faces.Length * SecondsForAFace).Loop().Track(Show, 0, _faces.Length, ease: Ease.Linear));

    private void Show(float place)
    {
        // The whole part picks the face and the eased rest tells how far it has gone: at 2.0 face
        // 2 fills the window and face 3 waits 260 above it.
        var (index, way) = ((int)place, Ease.InOut(place % 1));
        _leaving.sprite = _faces[index % _faces.Length];
        // The remainder brings the first face in after the last one, so the end of the loop looks
        // like its beginning.
        _coming.sprite = _faces[(index + 1) % _faces.Length];
        _leaving.rect.anchoredPosition = new(0, -way * Size);
        _coming.rect.anchoredPosition = new(0, (1 - way) * Size);
    }
}
