/*
 * Lays out a player's plate: picture with level badge on one side, name and rating beside it.
 * Everything is built once for either side, with isMirrored choosing anchors, margins and the
 * order of the words. The fields that Set fills are assigned here.
 */
using Art.Table.Hud;
using Art.Theme;
using Orvex;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Players;

partial class MatchPlayerUi
{
    public const float Width = 444;

    private static readonly TextStyle _nameStyle = Strong with { size = 28 };
    private static readonly TextStyle _ratingStyle = Strong with { size = 24 };

    private const float NameLeft = 126;
    private const float NameHeight = 54;

    protected override Node Build()
    {
        // The picture's lower corner that faces the words, where the level badge sits.
        var inner = isMirrored ? Anchor.BottomLeft : Anchor.BottomRight;
        // Both names stand in the row, but Set leaves just one active. The trophy is placed by
        // hand on either side of the rating, because the reversal below reorders only the outer
        // row and not what is inside this one.
        Node?[] words =
        [
            Name(Palette.cream).As(out _basicName), Name(Palette.honey).As(out _premiumName),
            Row(isMirrored ? null : Trophy(), Text("", _ratingStyle).With<Text>(rating => rating.color = Palette.mist.ToColor()).As(out _rating),
                isMirrored ? Trophy() : null).Spacing(5),
        ];
        // Keeps the name next to the picture when that is at the right. The fields are already
        // assigned and aren't affected.
        if (isMirrored)
            Array.Reverse(words);
        return Box(
            Row(words).Spacing(18).Align(isMirrored ? Anchor.Right : Anchor.Left)
                .Fill(isMirrored ? 0 : NameLeft, 0, isMirrored ? NameLeft : 0, TurnRing.Size - NameHeight),
            Box(
                Box().Fill().On(TurnRing.seat),
                New(() => new CoreProfileAvatarWidget(TurnRing.PictureCorner), out _avatarWidget).Fill(TurnRing.PictureInset),
                overPicture,
                New(out _accountProgressLevelWidget).At(inner, isMirrored ? -13 : 11, -7).Size(38, 38))
            .At(isMirrored ? Anchor.TopRight : Anchor.TopLeft).Size(TurnRing.Size, TurnRing.Size));
    }

    private static Node Trophy() => Icon("trophy", 28);

    /// <summary>As the player wrote it.</summary>
    private static Node Name(SKColor color) => Text("", _nameStyle).With<Text>(name =>
    {
        name.color = color.ToColor();
        name.showsTags = true;
    });
}
