using System.Collections;
using Art.Theme;
using Client.Ui.AppliedGoods;
using Common.Ui.Buttons;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Roads;

public enum RewardLook
{
    Locked,
    ReadyToCollect,
    Collected,

    /// <summary>Open for good, with nothing to take: a feature, a rank.</summary>
    Reached,
}

/// <summary>Marks what sinks into the foot of a <see cref="RewardCard"/> while that is free, so that the pictures of a road stay on one line.</summary>
public sealed class SinkingWords : Component;

/// <summary>A reward in the colours of the room while it waits, on breathing paper while it can be taken, and faded after that.</summary>
public sealed class RewardCard : KelvoBehavior
{
    /// <summary>The strip at its lower edge that the button and the check stand in.</summary>
    public const float Foot = 76;

    private const float TurnSeconds = .6f;
    private const float CollectedAlpha = .42f;

    private static readonly Curve _width = new((0, 1), (.3f, 0), (.65f, 1.1f), (1, 1));
    private static readonly Curve _height = new((0, 1), (.3f, 1.06f), (.65f, 1.1f), (1, 1));

    private Node _body;
    private Node _content;
    private Surface _surface;
    private Breathing _breathing;
    private SceneObject _claim;
    private SceneObject _check;
    private ParticleSystem _sparks;
    private UiInputClickRegistrator _click;
    private Procedure? _turning;
    private RewardLook _look;

    public IUiInputClickRegistrator clickRegistrator => _click;

    public bool isTurning => _turning is { isRunning: true };

    /// <summary>For templates; give it a size. The content stands in the middle of what the foot leaves.</summary>
    public static Node Around(out RewardCard card, params Node?[] content)
    {
        var root = Box().Name(nameof(RewardCard)).As(out card);
        card._content = Stack(content).Fill(0, 0, 0, Foot);
        card._body = Box(
            card._content,
            SmallButton(Receive, "RewardClaim").Anchor(0, 0, 1, 0).Pivot(.5f, 0).Style(ClickThrough)
                .As(out Node claim).As(out card._claim),
            Check(48).At(Anchor.Bottom, 0, Space.Cards).As(out card._check))
            .Fill().Style(Lifted).As(out card._surface);
        claim.rect.sizeDelta = claim.rect.sizeDelta with { X = -2 * Space.Row };
        claim.rect.anchoredPosition = new(0, Space.Row);
        return Clickable(root.Add(card._body, RevealEffects.Sparks(.7f, out card._sparks))).As(out card._click).As(out card._breathing);
    }

    /// <summary>For content that is too high to stand above the button at its full size.</summary>
    public float scaleAboveFoot { get; set; } = 1;

    /// <summary>Whether a click still does something once there is nothing to take. Otherwise the card is dead to the pointer then.</summary>
    public bool answersAfterwards { get; set; }

    /// <summary>In place of the room's, from the next look on.</summary>
    public SkiaSharp.SKColor? color { get; set; }

    /// <summary>For templates: a rim, a lock or a heading, which turns with the card and never fades.</summary>
    public void AddMarks(params Node[] marks) => _body.Add(marks);

    /// <summary>Call it after the content has changed: its texts take their colour from the look.</summary>
    public void Show(RewardLook look)
    {
        _turning?.Stop();
        _body.Scale(1);
        Paint(_look = look);
    }

    /// <summary>Turns over to another look.</summary>
    public void TurnTo(RewardLook look, Pace pace)
    {
        _turning?.Stop();
        _look = look;
        _turning = StartProcedure(Turn(pace));
    }

    protected override void OnDisabled() => Show(_look);

    private IEnumerator Turn(Pace pace)
    {
        var isOver = false;
        yield return pace.Play(TurnSeconds, time =>
        {
            _body.rect.localScale = new(_width.Evaluate(time), _height.Evaluate(time), 1);
            if (isOver || time < .3f)
                return;
            isOver = true;
            Paint(_look);
            _sparks.Play();
        }, Ease.Linear);
        _body.Scale(1);
        Paint(_look);
    }

    private void Paint(RewardLook look)
    {
        var isReady = look == RewardLook.ReadyToCollect;
        _breathing.enabled = isReady;
        _click.uiInputEventListener.enabled = answersAfterwards || look is RewardLook.Locked or RewardLook.ReadyToCollect;
        _surface.Change(isReady ? new Paper(Corner.Card) : new Panel(RoomColor()), isPaper: isReady);
        _claim.SetActive(isReady);
        _check.SetActive(look is RewardLook.Collected or RewardLook.Reached);
        _content.alpha = look == RewardLook.Collected ? CollectedAlpha : 1;
        var (sinking, scale) = look == RewardLook.Locked ? (Foot / 2, 1f) : (0f, scaleAboveFoot);
        var words = _content.sceneObject.GetComponentsInChildren<SinkingWords>(true).ToList();
        var isOnLine = words.Count > 0 && scaleAboveFoot == 1;
        foreach (var goodsWords in words)
        {
            // they stay as readable as before, in the middle between the picture and the button
            goodsWords.rect.localScale = new(1 / scale, 1 / scale, 1);
            goodsWords.rect.anchoredPosition = new(0, isOnLine ? -sinking : (1 - 1 / scale) * goodsWords.rect.size.Y / 2);
        }
        _content.rect.anchoredPosition = new(0, Foot / 2 - (isOnLine ? 0 : sinking));
        _content.Scale(scale);
    }

    private SkiaSharp.SKColor RoomColor()
        => GetComponentInParent<Surface>()?.picture is Room room && room.color != Palette.room ? room.color.Lighter(7) : Palette.lift;
}
