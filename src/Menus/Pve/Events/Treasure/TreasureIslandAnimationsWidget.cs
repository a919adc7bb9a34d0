using System.Collections;
using System.Numerics;
using Art.Episodes;
using Art.Icons;
using Art.Theme;
using Client.Ui.Roads;
using Client.Ui.Views.Pve.Events.RewardLine;
using Orvex;
using QuarnMobile.SkelmoAnimation.Helpers;
using SkelmoAnimationsLibrary;
using SkiaSharp;
using static Client.Ui.Pve.PveParts;
using static Orvex.Nodes;
using static SkelmoAnimationsLibrary.PveTreasureIslandEvent;
using static Ui.Templates.Parts;

namespace Client.Ui.Pve.Treasure;

/// <summary>The islands, their chests and the boat, around the middle of the screen. The boat's position is 0 at the start and 1 to 3 at the chests.</summary>
public sealed class TreasureIslandAnimationsWidget : KelvoBehavior
{
    public const float ChestSize = 150;

    private const float SecondsToChest = 1.8f;
    private const int MapIdleTrack = 0;
    private const int MapStartTrack = 1;
    private const int BoatIdleTrack = 2;
    private const int BoatPathTrack = 3;
    private const int FirstGlowTrack = 4;
    private const int FirstOpenTrack = 7;
    private const int ClickTrack = 10;

    private static readonly (SKColor color, AnimationName reached, AnimationName glow, AnimationName open, AnimationName click)[] _chests =
    [
        (Chest.oak, BoatPathBrownChest, BrownChestGlow, BrownChestOpen, BrownChestClick),
        (Chest.fern, BoatPathGreenChest, GreenChestGlow, GreenChestOpen, GreenChestClick),
        (Chest.ruby, BoatPathRedChest, RedChestGlow, RedChestOpen, RedChestClick),
    ];

    private readonly SceneObject[] _glows = new SceneObject[_chests.Length];
    private CanvasSkeleton _skelmoAnimation;

    public static Vector2 GetChestPlace(int index) => GetRoutePlace(index + 1) + new Vector2(70, 240);

    public void Reset(float boatPosition)
    {
        _skelmoAnimation.RewindToBeginning(MapStart, MapStartTrack);
        _skelmoAnimation.RewindToTime(BoatPath, boatPosition * SecondsToChest, BoatPathTrack);
        _skelmoAnimation.Play(MapIdle, true, MapIdleTrack);
        _skelmoAnimation.Play(BoatIdle, true, BoatIdleTrack);
    }

    public void SetRewardState(int index, RewardView.State state)
    {
        var isGlowing = state == RewardView.State.ReadyToCollect;
        if (!isGlowing)
            _skelmoAnimation.ClearTrack(FirstGlowTrack + index);
        else if (!_glows[index].activeSelf)
            _skelmoAnimation.Play(_chests[index].glow, true, FirstGlowTrack + index);
        _glows[index].SetActive(isGlowing);
        if (state == RewardView.State.Collected)
            _skelmoAnimation.RewindToEnd(_chests[index].open, FirstOpenTrack + index);
        else
            _skelmoAnimation.RewindToBeginning(_chests[index].open, FirstOpenTrack + index);
    }

    /// <summary>An island and the sign at its chest appear together.</summary>
    public void ShowAtStart(Node part, int index) =>
        _skelmoAnimation.Find(MapStart.value)!.Track(value => part.alpha = value, 0, 1, index * .15f, index * .15f + .15f);

    public IEnumerator PlayMapStart(Pace pace) => WaitFinished(_skelmoAnimation.Play(MapStart, false, MapStartTrack), pace);

    /// <param name="onChestReached">Gets the index of each chest on the way.</param>
    public IEnumerator PlayBoatPath(float startPosition, float finishPosition, Action<int> onChestReached, Pace pace)
    {
        var trip = _skelmoAnimation.PlayInterval(BoatPath, startPosition * SecondsToChest, finishPosition * SecondsToChest, BoatPathTrack);
        trip.onEventTriggered += passed => onChestReached(Array.FindIndex(_chests, chest => chest.reached.value == passed.method));
        return WaitFinished(trip, pace);
    }

    public IEnumerator PlayRewardOpen(int index) => _skelmoAnimation.Play(_chests[index].open, false, FirstOpenTrack + index).WaitFinished();

    public IEnumerator PlayRewardClick(int index) => _skelmoAnimation.Play(_chests[index].click, false, ClickTrack).WaitFinished();

    protected override Node Build()
    {
        var root = Box().Size(0, 0).As(out _skelmoAnimation);
        var (idle, start) = (_skelmoAnimation.Add(MapIdle.value, 4), _skelmoAnimation.Add(MapStart.value, .7f));
        var path = _skelmoAnimation.Add(BoatPath.value, _chests.Length * SecondsToChest);
        var route = Box([.. Enumerable.Range(0, 12 * _chests.Length + 1).Select(step => Dot(GetRoutePlace(step / 12f), isStop: step % 12 == 0))]).At(Anchor.Center);
        var hull = Icon("boat", 200).Pivot(.5f, .15f);
        var boat = Box(Box().On(new Halo(Palette.cream.Fade(.6f))).At(Anchor.Center, 0, -Space.Snug).Size(280, 56), hull).At(Anchor.Center);
        idle.Track(value => route.alpha = value, (0, .55f), (2, .9f), (4, .55f));
        path.Track(value => boat.rect.anchoredPosition = GetRoutePlace(value), 0, _chests.Length, ease: Ease.Linear);
        _skelmoAnimation.Add(BoatIdle.value, 3).Track(value => hull.Turn(value), (0, -3), (1.5f, 3), (3, -3));
        root.Add(route);
        for (var index = 0; index < _chests.Length; index++)
        {
            var isle = Isle(index);
            start.Track(value => isle.Scale(value), .7f, 1, index * .15f, index * .15f + .4f, Ease.OutBack);
            ShowAtStart(isle, index);
            path.At((index + 1) * SecondsToChest, _chests[index].reached.value);
            root.Add(isle);
        }
        return root.Add(boat);
    }

    private IEnumerator WaitFinished(SkelmoAnimationHandler show, Pace pace)
    {
        while (!show.isFinished && !pace.isLeft)
        {
            _skelmoAnimation.timeScale = pace.isSkipped ? Pace.SkipAnimationSpeed : 1;
            yield return null;
        }
        _skelmoAnimation.timeScale = 1;
    }

    private static Vector2 GetRoutePlace(float position) =>
        new(-810 + 480 * position, -400 + 80 * position - 45 * MathF.Sin(position * MathF.PI) * MathF.Cos(position * 1.4f));

    private static Node Dot(Vector2 place, bool isStop) =>
        Box().On(new Ribbon(Palette.cream, 12)).At(Anchor.Center, place.X, place.Y).Size(isStop ? 24 : 11, isStop ? 24 : 11);

    private Node Isle(int index)
    {
        var (color, _, glowing, opening, clicked) = _chests[index];
        var glow = Rays(Palette.lamplight.Fade(.7f), 440).At(Anchor.Center).Active(false).As(out _glows[index]);
        var closed = Drawing(new Chest(color), ChestSize, ChestSize).Fill();
        var open = Drawing(new Chest(color, open: true), ChestSize, ChestSize).Fill().Active(false);
        var chest = Box(closed, open).At(Anchor.Center).Size(ChestSize, ChestSize);
        _skelmoAnimation.Add(glowing.value, 1.8f).Track(value => glow.alpha = value, (0, .7f), (.9f, 1), (1.8f, .7f));
        _skelmoAnimation.Add(clicked.value, .4f).Track(value => chest.Turn(value), (0, 0), (.1f, 7), (.2f, -7), (.3f, 4), (.4f, 0));
        _skelmoAnimation.Add(opening.value, .7f).Track(value => chest.Scale(value), (0, 1), (.25f, .86f), (.4f, 1.22f), (.7f, 1))
            .Switch(isOpen => open.Active(isOpen), .33f).Switch(isClosed => closed.Active(isClosed), 0, .33f);
        var place = GetChestPlace(index);
        return Box(Drawing(EventPictures.isles[index], 500, 400).At(Anchor.Center, 0, 10), glow, chest).At(Anchor.Center, place.X, place.Y);
    }
}
