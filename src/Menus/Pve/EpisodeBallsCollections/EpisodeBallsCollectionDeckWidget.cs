/*
 * Draws a collection's balls in a triangular rack. The deck's Build makes the slots row by row and
 * keeps them in a list; Refresh then colours the rack and gives the ball at each index to the slot
 * at the same index. So Build must run first, and the order in which it adds slots decides where
 * each ball lies.
 */
using Art.Episodes;
using Art.Theme;
using Client.Ui.Views.Pve.EpisodeBallsCollections;
using Common.DataTypes.Pve.EpisodeBallsCollections;
using Orvex;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve.EpisodeBallsCollections;

/// <summary>Ten balls in their rack, the first at its tip.</summary>
public sealed class EpisodeBallsCollectionDeckWidget(float ballSize, bool hasBadges) : KelvoBehavior
{
    /// <summary>
    /// Rows of 1, 2, 3 and 4 make the ten slots.
    /// </summary>
    private const int Rows = 4;

    private readonly List<EpisodeBallSlotWidget> _slots = [];
    private Surface _rack;

    public void Refresh(CollectionView view)
    {
        _rack.picture = new BallRack((SKColor)view.rackBackgroundColor);
        // An eleventh ball would run past the list and throw; with fewer than ten, the remaining
        // slots keep what they showed.
        foreach (var (index, ball) in view.balls.Index())
            _slots[index].Refresh(ball);
    }

    protected override Node Build()
    {
        var root = Box().As(out _rack).Size(BallRack.Width * ballSize, BallRack.Height * ballSize);
        for (var row = 0; row < Rows; row++)
            for (var place = 0; place <= row; place++)
            {
                // Each row is centred on the rack: row 3 puts its places at -1.5, -.5, .5 and 1.5
                // ball sizes, row 0 its only one at 0. Rows lie at 1.5 down to -1.5 row heights,
                // so they are centred too.
                root.Add(New(() => new EpisodeBallSlotWidget(ballSize, hasBadges), out var slot)
                    .At(Anchor.Center, (place - row / 2f) * ballSize, ((Rows - 1) / 2f - row) * BallRack.RowHeight * ballSize));
                _slots.Add(slot);
            }
        return root;
    }
}

public sealed class EpisodeBallSlotWidget(float size, bool hasBadges) : KelvoBehavior
{
    private Image _image;
    private SceneObject _pocketRare;
    private SceneObject _badgeRare;
    private SceneObject _unwatchedBadge;

    public void Refresh(EpisodeBallView view)
    {
        var isRare = view.rarity == BallRarity.Rare;
        _image.sprite = view.image;
        // A ball not yet collected leaves its pocket to be seen, with a star if it is rare.
        _image.sceneObject.SetActive(view.collected);
        _pocketRare.SetActive(isRare);
        _badgeRare.SetActive(hasBadges && isRare && view.collected);
        _unwatchedBadge.SetActive(hasBadges && view.unwatched);
    }

    protected override Node Build() => Box(
        Stack(Icon("star", size * .46f).Style(Done).As(out _pocketRare)).On(new Hollow(size * .42f)).At(Anchor.Center).Size(size * .84f, size * .84f),
        Box().Fill().As(out _image),
        Icon("star", 48).At(Anchor.BottomRight).As(out _badgeRare),
        Ribbon(Palette.coral, "PveNewBall").At(Anchor.Top, 0, -Space.Tiny).As(out _unwatchedBadge)).Size(size, size);
}
