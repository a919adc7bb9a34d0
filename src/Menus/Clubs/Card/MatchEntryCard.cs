using System.Numerics;
using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Clubs;

/// <summary>The body of an entry of the club list: ivory under the lamp, smaller and in the colours of the room beside it.</summary>
public sealed class MatchEntryCard : KelvoBehavior
{
    public const float Width = 500;
    public const float Height = 790;

    /// <summary>What a card gives up on each side when it stands beside the middle.</summary>
    public const float AsideInset = Width * (1 - AsideScale) / 2;

    private const float PictureHeight = 290;
    private const float AsideScale = .8f;
    private const float FadedDarkness = .38f;

    private Surface _ground;
    private Image _paper;
    private Image _picture;

    /// <param name="content">Stands in a column below the picture.</param>
    public static Node Create(Picture picture, out MatchEntryCard card, params Node?[] content)
    {
        var node = Box(
                Image(new Paper(Corner.LargeCard).ToSprite()).Fill().As(out Image paper),
                OnPicture(Image(picture.ToSprite())).As(out Image image),
                Column(content).Padding(Space.Padding, Space.Row, Space.Padding, Space.Padding).Spacing(Space.Snug).Stretch().Fill(top: PictureHeight))
            .On(new Panel(Corner.LargeCard), true).Fill().As(out Surface ground).As(out card);
        (card._ground, card._paper, card._picture) = (ground, paper, image);
        return node;
    }

    public static Node OnPicture(Node node) => node.Anchor(0, 1, 1, 1).Pivot(.5f, 1).Size(0, PictureHeight);

    /// <param name="distance">From the middle of the list, in cards.</param>
    public static float GetScale(float distance) => float.Lerp(1, AsideScale, Ease.InOut(Math.Min(1, Math.Abs(distance))));

    /// <summary>The middle card needs more room than the others, so those stand a little further out than their places in the row.</summary>
    public static Vector2 GetShift(float distance) => new(Math.Sign(distance) * (1 - GetScale(distance)) * Width / 2, 0);

    public void SetFade(float t)
    {
        rect.localScale = new Vector3(new Vector2(GetScale(t)), 1);
        _picture.color = Color.Lerp(Color.White, Palette.night.ToColor(), t * FadedDarkness);
        // quickly, since neither dark nor light letters can be read halfway
        _paper.color = Color.White.WithAlpha(float.Clamp(.5f + (.5f - t) * 5, 0, 1));
        if (_ground.isPaper != t < .5f)
            SetLit(t < .5f);
    }

    private void SetLit(bool isLit)
    {
        _ground.isPaper = isLit;
        foreach (var well in GetComponentsInChildren<Surface>(true).Where(static surface => surface.pictureOnPaper != null))
            (well.picture, well.isPaper) = (isLit ? well.pictureOnPaper : new Hollow(), isLit);
        foreach (var button in GetComponentsInChildren<ButtonFace>(true))
            button.kind = isLit ? Start : OnDark;
        foreach (var ink in GetComponentsInChildren<Inked>(true))
            ink.Refresh();
    }
}
