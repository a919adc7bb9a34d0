/*
 * Lays out a player's picture, name and rating in a plate of fixed width, in one of two mirrored
 * forms. The constructor's isMirrored decides the order and the anchors once, in Build. Show then
 * only fills the bound texts and widgets and may be called again for another player. The picture
 * with its level badge is the clickable part, and its clicks are offered through pictureClick.
 */
using Art.Table.Hud;
using Art.Theme;
using Common.Core.Pool8.UI;
using Common.Ui.Buttons;
using Common.Ui.Views;
using Orvex;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Hud;

/// <summary>Says who a player is.</summary>
/// <param name="isMirrored">The picture is at the right.</param>
/// <param name="overPicture">More that belongs to the picture.</param>
public sealed class PlayerPlate(bool isMirrored, Node? overPicture = null) : KelvoBehavior
{
    public const float Width = 444;

    private const float NameLeft = 126;
    /// <summary>
    /// Height of the strip that holds name and rating; Build subtracts it from the ring's size to
    /// get the inset that remains.
    /// </summary>
    private const float NameHeight = 54;

    private static readonly TextStyle _nameStyle = Strong with { size = 28 };
    private static readonly TextStyle _ratingStyle = Strong with { size = 24 };

    private Text _basicName;
    private Text _premiumName;
    private Text _rating;
    private ProfileAvatarWidget _avatarWidget;
    private AccountProgressLevelWidget _accountProgressLevelWidget;
    private UiInputClickRegistrator _pictureClick;

    /// <summary>Leads to more about the player.</summary>
    public UiInputClickRegistrator pictureClick => _pictureClick;

    public void Show(string name, bool isPremium, ProfileAvatarView avatar, int rating, long levelIndex, SceneObject? levelBackground)
    {
        // Both texts take the name, and the two lines below leave exactly one of them active.
        _basicName.text = _premiumName.text = name;
        _basicName.sceneObject.SetActive(!isPremium);
        _premiumName.sceneObject.SetActive(isPremium);
        _avatarWidget.Prepare(avatar);
        _rating.text = $"{rating}";
        _accountProgressLevelWidget.Prepare(levelIndex, levelBackground);
    }

    protected override Node Build()
    {
        // Written in the order for a picture at the left: name, trophy, number. The trophy is
        // placed by isMirrored here because the reversal below swaps whole entries and doesn't
        // reach inside the rating's row.
        Node?[] words =
        [
            Name(Palette.cream).As(out _basicName), Name(Palette.honey).As(out _premiumName),
            Row(isMirrored ? null : Trophy(), Text("", _ratingStyle).With<Text>(rating => rating.color = Palette.mist.ToColor()).As(out _rating),
                isMirrored ? Trophy() : null).Spacing(5),
        ];
        // Keeps the name next to the picture. Mirrored, the plate reads number, trophy, name,
        // picture from left to right.
        if (isMirrored)
            Array.Reverse(words);
        // The inset of 126 is on the picture's side, which leaves the words 444 - 126 = 318 of the
        // width. The badge's anchor and the sign of its shift change with the side too, so it
        // stays at the picture's inner corner.
        return Box(
                Row(words).Spacing(18).Align(isMirrored ? Anchor.Right : Anchor.Left)
                    .Fill(isMirrored ? 0 : NameLeft, 0, isMirrored ? NameLeft : 0, TurnRing.Size - NameHeight),
                Clickable(Box(
                    Box().Fill().On(TurnRing.seat),
                    New(() => new ProfileAvatarWidget(TurnRing.PictureCorner), out _avatarWidget).Fill(TurnRing.PictureInset),
                    overPicture,
                    New(out _accountProgressLevelWidget).At(isMirrored ? Anchor.BottomLeft : Anchor.BottomRight, isMirrored ? -13 : 11, -7).Size(38, 38)))
                .With<TouchArea>().At(isMirrored ? Anchor.TopRight : Anchor.TopLeft).Size(TurnRing.Size, TurnRing.Size).Name("Picture").As(out _pictureClick))
            .Size(Width, TurnRing.Size);
    }

    private static Node Trophy() => Icon("trophy", 28);

    /// <summary>As the player wrote it.</summary>
    private static Node Name(SKColor color) => Text("", _nameStyle).With<Text>(name =>
    {
        name.color = color.ToColor();
        name.showsTags = true;
    });
}
